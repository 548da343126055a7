package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.pendingresult.PendingResult;
import com.smartfoxserver.v2.entities.data.ISFSObject;
import java.util.function.Function;

/** What the server was asked for. Each listener hears of the end once, also one that comes after it. */
final class Request implements PendingResult {
    private final Function<ISFSObject, Object> read;
    private OnFinishListener onFinish;
    private OnCancelListener onCancel;
    private boolean isDone, isCancelled;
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

    @Override public void setOnFinishListener(OnFinishListener listener) {
        synchronized (this) { onFinish = listener; }
        tell();
    }

    @Override public void setOnCancelListener(OnCancelListener listener) {
        synchronized (this) { onCancel = listener; }
        tell();
    }

    @Override public void cancel() {
        synchronized (this) {
            if (isDone) return;
            isCancelled = true;
        }
        tell();
    }

    /** An answer that makes no sense is an error. */
    void finish(ISFSObject answer) {
        Object made;
        try {
            made = read.apply(answer);
        } catch (RuntimeException senseless) {
            finish(null, Error.createInternalError());
            return;
        }
        finish(made, null);
    }

    void finish(Object result, Error error) {
        synchronized (this) {
            if (isDone || isCancelled) return;
            isDone = true;
            this.result = result;
            this.error = error;
        }
        tell();
    }

    /** Lets the listeners go: they hold who asked, who holds this request, and no collector sees through both Java and the program. */
    private void tell() {
        OnFinishListener finished;
        OnCancelListener cancelled;
        synchronized (this) {
            if (!isDone && !isCancelled) return;
            finished = isDone ? onFinish : null;
            cancelled = isCancelled ? onCancel : null;
            onFinish = null;
            onCancel = null;
        }
        if (finished != null) finished.onFinish(result, error);
        if (cancelled != null) cancelled.onCancel();
    }
}
