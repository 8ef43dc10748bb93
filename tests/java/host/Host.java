package host;

import engine.Engine;
import java.util.ArrayList;
import java.util.List;

/** Plays the game as an activity would hold it, and prints what the game asks of the activity meanwhile. */
public final class Host {
    private static final int HEIGHT = 2048;
    private static final List<String> heard = new ArrayList<>();

    /** What other native code of the process may call. */
    private static native void callTheRest();
    private static native void callOften();

    public static void hear(String call) { heard.add(call); }

    public static void main(String[] libraries) {
        for (String library : libraries) {
            System.load(library);
        }
        knockTooEarly();
        Engine.start(1536, HEIGHT);
        wait(2);
        report("title");
        tap(768, 758, 2);
        report("instructions");
        tap(768, 512, 2);
        report("level select");
        tap(316, 1868, 2);
        report("home");
        tap(768, 1024, 4);
        tap(772, 750, 2);
        tap(384, 1502, 2);
        report("level 1, challenge");
        for (int i = 0; i < 7; ++i) {
            drag(888, 878, 0, 240, 1);
            drag(888, 1118, 0, -240, 1);
        }
        wait(1);
        report("lost");
        tap(1086, 618, 3);
        report("replay");
        pause();
        solve();
        wait(4);
        report("won");
        tap(1086, 618, 3);
        report("next level");
        callTheRest();
        report("the rest");
        callOften();
        System.out.println("often: " + heard.size());
    }

    /** An activity resumes before it knows its size. Nothing of this may have any effect. */
    private static void knockTooEarly() {
        Engine.enterForeground();
        drag(888, 878, 0, 240, 1);
        wait(1);
        Engine.enterBackground();
    }

    private static void solve() {
        drag(888, 878, 0, 240, 2);
        drag(1248, 878, -240, 0, 3);
        drag(888, 1358, 0, -240, 3);
        drag(1368, 1358, 0, -240, 3);
        drag(528, 1118, 240, 0, 3);
    }

    private static void pause() {
        Engine.enterBackground();
        wait(1);
        Engine.enterForeground();
    }

    private static void report(String place) {
        System.out.println(place + ": " + String.join(", ", heard));
        heard.clear();
    }

    private static void wait(int seconds) {
        for (int frame = 0; frame < 60 * seconds; ++frame) {
            Engine.frame(1 / 60f);
        }
    }

    private static void tap(int x, int y, int secondsAfter) {
        Engine.fingerDown(0, x, HEIGHT - y);
        Engine.fingerUp(0);
        wait(secondsAfter);
    }

    /** One cell for each time. */
    private static void drag(int x, int y, int dx, int dy, int times) {
        for (int i = 0; i < times; ++i, x += dx, y += dy) {
            Engine.fingerDown(0, x, HEIGHT - y);
            Engine.fingerMoved(0, x + dx, HEIGHT - y - dy);
            Engine.fingerUp(0);
        }
    }
}
