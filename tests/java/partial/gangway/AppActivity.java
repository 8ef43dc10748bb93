package gangway;

/** A host that can load an advertisement but fails at it, and can't show any. */
public final class AppActivity {
    static void loadAdmobJNI() { throw new IllegalStateException("no network"); }
}
