package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.pendingresult.PendingResult;
import com.smartfoxserver.v2.entities.data.ISFSObject;
import java.util.function.Function;

/** What the server was asked for. Its finish listener hears of the end once, also one that comes after it. */
final class Request implements PendingResult {
    private final Function<ISFSObject, Object> read;
    private OnFinishListener onFinish;
    private OnCancelListener onCancel;
    private boolean isDone, isCancelled, isTold;
    private Object result;
    private Error error;

    /** Its result is made of the server's answer. */
    Request(Function<ISFSObject, Object> read) { this.read = read; }

    @Override public synchronized boolean isDone() { return isDone; }
    @Override public synchronized boolean isCancelled() { return isCancelled; }
    @Override public synchronized Object getResult() { return result; }
    @Override public synchronized Error getError() { return error; }
    @Override public synchronized OnFinishListener getOnFinishListener() { return onFinish; }
    @Override public synchronized OnCancelListener getOnCancelListener() { return onCancel; }
    @Override public synchronized void setOnCancelListener(OnCancelListener listener) { onCancel = listener; }

    @Override public void setOnFinishListener(OnFinishListener listener) {
        synchronized (this) { onFinish = listener; }
        tell();
    }

    @Override public void cancel() {
        OnCancelListener listener;
        synchronized (this) {
            if (isDone || isCancelled) return;
            isCancelled = true;
            listener = onCancel;
        }
        if (listener != null) listener.onCancel();
    }

    void finish(ISFSObject answer) { finish(read.apply(answer), null); }

    void finish(Object result, Error error) {
        synchronized (this) {
            if (isDone || isCancelled) return;
            isDone = true;
            this.result = result;
            this.error = error;
        }
        tell();
    }

    private void tell() {
        OnFinishListener listener;
        synchronized (this) {
            if (!isDone || isTold || onFinish == null) return;
            isTold = true;
            listener = onFinish;
        }
        listener.onFinish(result, error);
    }
}
