package gangway;

import host.Host;

/** A host that offers all that the game may ask for. */
public final class AppActivity {
    static void loadAdmobJNI() { Host.hear("load"); }
    static void showAdmobJNI() { Host.hear("show"); }
    static void hideAdmobJNI() { Host.hear("hide"); }
    static void setAdmobVisibleJNI(int visibility) { Host.hear("visibility " + visibility); }
    static void setVisibleAdmobJNI(boolean visible) { Host.hear("visible " + visible); }
}
