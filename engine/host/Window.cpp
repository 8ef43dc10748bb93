/*
 * Runs an application in an SDL window. The entry function opens the display, has the application
 * created, gives up if it is already being played, and only then makes window and renderer. From
 * there a loop alternates between emptying the event queue and showing a frame, until a quit event
 * clears the flag that both loops watch. The director carries the state between the two: events
 * change its frame size and fingers, and the next frame is computed and painted from them.
 */
#include "engine/host/Window.hpp"

#include "engine/device/DataFolder.hpp"
#include "engine/device/Log.hpp"
#include "engine/device/Sound.hpp"
#include "engine/host/Touches.hpp"
#include "engine/painting/Painter.hpp"
#include "engine/scene/Application.hpp"

#include <SDL2/SDL.h>

#include <chrono>
#include <memory>
#include <string_view>
#include <thread>
#include <utility>

namespace engine {
namespace {

using Clock = std::chrono::steady_clock;
using Seconds = std::chrono::duration<float>;

struct Deleter {
    void operator()(SDL_Window* window) const { SDL_DestroyWindow(window); }
    void operator()(SDL_Renderer* renderer) const { SDL_DestroyRenderer(renderer); }
};
using WindowPtr = std::unique_ptr<SDL_Window, Deleter>;
using RendererPtr = std::unique_ptr<SDL_Renderer, Deleter>;

// Without a display, SDL quietly takes one that nobody sees.
bool openDisplay() {
    if (SDL_Init(SDL_INIT_VIDEO) != 0) {
        return false;
    }
    // Asked only after the start has succeeded, because without a running video system SDL returns
    // null here.
    const std::string_view driver = SDL_GetCurrentVideoDriver();
    return driver != "offscreen" && driver != "dummy";
}

// All of an upright display, as on a phone; on a wide one a window of a phone's shape.
SDL_Point windowSize() {
    // These numbers stay if SDL can't tell the bounds; being upright, they are then taken whole as
    // the window's size.
    SDL_Rect display{0, 0, 1536, 2048};
    SDL_GetDisplayUsableBounds(0, &display);
    if (display.w <= display.h) {
        return {display.w, display.h};
    }
    // A display of 1920 by 1080 gives a window 972 high and 729 wide.
    const int height = display.h * 9 / 10;
    return {height * 3 / 4, height};
}

// A little less than a frame, because the display itself keeps the beat where it can.
Clock::duration leastFrameLength() {
    SDL_DisplayMode mode{};
    SDL_GetCurrentDisplayMode(0, &mode);
    // At 60 frames a second this is 15,000 microseconds, where a whole frame has about 16,667. A
    // rate of 0 means that SDL doesn't know it, so 60 stands in and nothing is divided by zero.
    return std::chrono::microseconds{900'000 / (mode.refresh_rate > 0 ? mode.refresh_rate : 60)};
}

// The order of the members matters. They are destroyed from last to first, so the painter's
// textures go before the renderer that made them, and the renderer before its window.
class Window {
public:
    Window(Application& app, WindowPtr newWindow, RendererPtr newRenderer);
    void play();

private:
    void showFrame();
    void handleEvents();
    void handle(const SDL_Event& event);
    void handleWindow(Uint8 event);
    void setInBackground(bool now);
    void readFrameSize();

    Application& application;
    Director& director;
    WindowPtr window;
    RendererPtr renderer;
    Painter painter;
    const Clock::duration leastFrame = leastFrameLength();
    Clock::time_point lastFrame = Clock::now();
    bool open = true;
    bool inBackground = false;
};

Window::Window(Application& app, WindowPtr newWindow, RendererPtr newRenderer)
    : application{app}, director{app.director}, window{std::move(newWindow)},
      renderer{std::move(newRenderer)}, painter{*renderer} {
    // SDL copies the icon, so the surface may go at the end of this statement.
    SDL_SetWindowIcon(window.get(), pixelsOf(Picture{"icon.png"}, {1, 1}).get());
    readFrameSize();
}

void Window::play() {
    application.start();
    showFrame();
    openSound(); // takes a moment in which the player already sees the game
    while (open) {
        handleEvents();
        showFrame();
    }
}

void Window::showFrame() {
    const Clock::time_point now = Clock::now();
    // The exchange stores the new time and hands back the old one, so each stretch of time is
    // counted exactly once.
    director.frame(Seconds{now - std::exchange(lastFrame, now)}.count());
    painter.show(director.drawing(), director.designSize, director.frameSize);
    // Counted from the start of the frame, so the work done in it is part of the wait. Without
    // this the loop would spin whenever the painter finds nothing new, since then no present call
    // holds it back.
    std::this_thread::sleep_until(now + leastFrame);
}

void Window::handleEvents() {
    SDL_Event event;
    // In the background this sleeps until an event comes and stays in the loop, so no frame is
    // computed or drawn until the window is shown again or closed.
    while (open && (inBackground ? SDL_WaitEvent(&event) : SDL_PollEvent(&event)) != 0) {
        handle(event);
    }
}

void Window::handle(const SDL_Event& event) {
    switch (event.type) {
    case SDL_QUIT:
        open = false;
        break;
    case SDL_WINDOWEVENT:
        handleWindow(event.window.event);
        break;
    default:
        passOnTouch(event, director);
        break;
    }
}

void Window::handleWindow(Uint8 event) {
    switch (event) {
    case SDL_WINDOWEVENT_HIDDEN:
    case SDL_WINDOWEVENT_MINIMIZED:
        setInBackground(true);
        break;
    case SDL_WINDOWEVENT_SHOWN:
    case SDL_WINDOWEVENT_RESTORED:
        setInBackground(false);
        break;
    case SDL_WINDOWEVENT_EXPOSED:
        // An unchanged drawing would otherwise be skipped, and the uncovered window would stay
        // without its picture.
        painter.forget();
        break;
    case SDL_WINDOWEVENT_SIZE_CHANGED:
        readFrameSize();
        break;
    default:
        break;
    }
}

void Window::setInBackground(bool now) {
    // Being hidden and being minimized may both be reported for one change; the application hears
    // of it once.
    if (inBackground == now) {
        return;
    }
    inBackground = now;
    if (inBackground) {
        application.enterBackground();
    } else {
        application.enterForeground();
    }
}

void Window::readFrameSize() {
    int width = 0;
    int height = 0;
    // Asked of the renderer because on a dense display the window's own size counts fewer units
    // than there are pixels.
    SDL_GetRendererOutputSize(renderer.get(), &width, &height);
    director.frameSize = {static_cast<float>(width), static_cast<float>(height)};
}

} // namespace

bool playInWindow(const std::function<void()>& createApplication) {
    takeMouseAsFinger();
    if (!openDisplay()) {
        log("window", "there is no display to play on");
        return false;
    }
    createApplication();
    // Has to follow the creation above, which is what provides a current application. Its name is
    // needed next for the check and the title.
    Application& application = Application::current();
    if (isPlayedElsewhere(application.name)) {
        log("window", application.name + " is already open in another window");
        return false;
    }
    const auto [width, height] = windowSize();
    WindowPtr window{SDL_CreateWindow(application.name.c_str(), SDL_WINDOWPOS_CENTERED,
                                      SDL_WINDOWPOS_CENTERED, width, height,
                                      SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI)};
    // A missing window leads to a missing renderer, so the one check below covers both, and SDL's
    // error text belongs to whichever failed.
    RendererPtr renderer{window == nullptr
                             ? nullptr
                             : SDL_CreateRenderer(window.get(), -1, SDL_RENDERER_PRESENTVSYNC)};
    if (renderer == nullptr) {
        log("window", std::string{"can't be opened: "} + SDL_GetError());
        return false;
    }
    // The temporary takes over both pointers and is gone, window included, before the function
    // returns.
    Window{application, std::move(window), std::move(renderer)}.play();
    return true;
}

} // namespace engine
