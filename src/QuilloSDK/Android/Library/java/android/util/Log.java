package android.util;

/** The device's log. From "info" on everything is written; -Dlog.tag=2 shows all, -Dlog.tag.TAG=2 what has that tag. */
public final class Log {
    public static boolean isLoggable(String tag, int priority) { return priority >= Integer.getInteger("log.tag." + tag, Integer.getInteger("log.tag", 4)); }

    public static int println(int priority, String tag, String text) {
        System.err.println("VDIWE".charAt(priority - 2) + "/" + tag + ": " + text);
        return 0;
    }
}
