// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk.pendingresult;

import com.corvane.quillo.sdk.Error;

public interface PendingResult {
    void cancel();
    Error getError();
    PendingResult.OnCancelListener getOnCancelListener();
    PendingResult.OnFinishListener getOnFinishListener();
    Object getResult();
    boolean isCancelled();
    boolean isDone();
    void setOnCancelListener(PendingResult.OnCancelListener onCancelListener);
    void setOnFinishListener(PendingResult.OnFinishListener onFinishListener);

    public interface OnCancelListener {
        void onCancel();
    }

    public interface OnFinishListener {
        void onFinish(Object result, Error error);
    }
}
