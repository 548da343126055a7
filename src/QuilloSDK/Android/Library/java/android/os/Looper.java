package android.os;

import java.util.concurrent.ExecutorService;
import java.util.concurrent.Executors;

/** The device's main thread: it does what is posted to it, one after the other. The game's frames run on another one. */
public final class Looper {
    private static final Looper MAIN = new Looper();
    final ExecutorService thread = Executors.newSingleThreadExecutor(work -> {
        Thread made = new Thread(work, "main looper");
        made.setDaemon(true);
        return made;
    });

    private Looper() { }

    public static Looper getMainLooper() { return MAIN; }
}
