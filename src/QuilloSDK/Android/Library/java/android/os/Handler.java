package android.os;

/** Posts to a looper. */
public final class Handler {
    private final Looper looper;

    public Handler(Looper looper) { this.looper = looper; }

    public boolean post(Runnable work) {
        looper.thread.execute(work);
        return true;
    }
}
