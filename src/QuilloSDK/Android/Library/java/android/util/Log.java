package android.util;

import java.io.*;
import java.nio.charset.StandardCharsets;

/** The device's log. From "info" on everything is written; -Dlog.tag=2 shows all. */
public final class Log {
    // System.err turns what the locale lacks into question marks.
    private static final PrintStream OUT = new PrintStream(new FileOutputStream(FileDescriptor.err), true, StandardCharsets.UTF_8);

    public static boolean isLoggable(String tag, int priority) { return priority >= Integer.getInteger("log.tag", 4); }

    public static int println(int priority, String tag, String text) {
        OUT.println("VDIWE".charAt(priority - 2) + "/" + tag + ": " + text);
        return 0;
    }
}
