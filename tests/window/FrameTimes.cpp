// Preloaded into the game, this prints a line for each frame: when it ended, how many seconds its
// own work took (all but presenting and sleeping), and whether it was presented.
#include <SDL2/SDL.h>
#include <dlfcn.h>

#include <chrono>
#include <cstdio>
#include <ctime>

namespace {

double now() {
    using namespace std::chrono;
    return duration<double>{steady_clock::now().time_since_epoch()}.count();
}

struct Frame {
    double begun = now();
    double waited = 0;
    bool isPresented = false;
    bool hasAllEvents = false;
};
thread_local Frame frame;

template <class Function>
Function* original(Function* /*ours*/, const char* name) {
    return reinterpret_cast<Function*>(dlsym(RTLD_NEXT, name));
}

struct Waiting {
    double since = now();
    ~Waiting() { frame.waited += now() - since; }
};

} // namespace

int SDL_PollEvent(SDL_Event* event) {
    if (frame.hasAllEvents) {
        std::printf("%f %f %d\n", now(), now() - frame.begun - frame.waited,
                    static_cast<int>(frame.isPresented));
        frame = {};
    }
    const int found = original(SDL_PollEvent, __func__)(event);
    frame.hasAllEvents = found == 0;
    return found;
}

void SDL_RenderPresent(SDL_Renderer* renderer) {
    const Waiting waiting;
    frame.isPresented = true;
    original(SDL_RenderPresent, __func__)(renderer);
}

// NOLINTNEXTLINE(readability-inconsistent-declaration-parameter-name): theirs are reserved
int nanosleep(const timespec* wanted, timespec* left) {
    const Waiting waiting;
    return original(nanosleep, __func__)(wanted, left);
}
