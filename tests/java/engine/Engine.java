package engine;

/** The doors of the library, as a host declares them. */
public final class Engine {
    public static native boolean playInWindow();
    public static native void start(int width, int height);
    public static native void frame(float seconds);
    public static native void fingerDown(int finger, float x, float y);
    public static native void fingerMoved(int finger, float x, float y);
    public static native void fingerUp(int finger);
    public static native void enterBackground();
    public static native void enterForeground();
}
