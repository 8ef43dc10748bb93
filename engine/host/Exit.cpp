// One thread of a host may end the process while another one runs the frames. So nothing in the
// library is destroyed at the exit: the linker sends the destructors of all static objects here.
// NOLINTNEXTLINE(bugprone-reserved-identifier): the linker asks for this name
extern "C" int __wrap___cxa_atexit(void (* /*destructor*/)(void*), void* /*object*/,
                                   void* /*library*/) {
    return 0;
}
