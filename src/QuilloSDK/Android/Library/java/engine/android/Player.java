package engine.android;

import android.app.Activity;
import java.util.function.IntConsumer;

/** The program that the library runs in, and what it does for it. */
public final class Player {
    public static final Activity currentActivity = new Activity();
    private static Runnable start;

    private Player() { }

    /** A picture of the program's resources as PNG, or none. On its main thread only. */
    public static native byte[] picture(String path, int size);

    /** Calls an operation of a scene object by its name, in a later frame. From any thread. */
    public static native void sendMessage(String object, String operation, String text);

    /** Shows a screen above the program, in place of the one before. The number of the pressed button comes on the main thread. From any thread. */
    public static native void openScreen(String title, String[] lines, String[] buttons, IntConsumer pressed);

    public static native void closeScreen();

    /** What is open now stays out of other programs that this one starts: a browser would keep a connection open after it. */
    public static native void keepFiles();

    /** Waits for the program's next frame. */
    public static synchronized void whenRunning(Runnable work) { start = work; }

    /** The program steps its frames. */
    static void run() {
        Runnable work;
        synchronized (Player.class) {
            work = start;
            start = null;
        }
        if (work != null) work.run();
    }
}
