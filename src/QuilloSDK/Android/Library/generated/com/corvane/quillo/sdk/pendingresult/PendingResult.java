// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk.pendingresult;

public interface PendingResult {
void cancel();
com.corvane.quillo.sdk.Error getError();
com.corvane.quillo.sdk.pendingresult.PendingResult.OnCancelListener getOnCancelListener();
com.corvane.quillo.sdk.pendingresult.PendingResult.OnFinishListener getOnFinishListener();
java.lang.Object getResult();
boolean isCancelled();
boolean isDone();
void setOnCancelListener(com.corvane.quillo.sdk.pendingresult.PendingResult.OnCancelListener a0);
void setOnFinishListener(com.corvane.quillo.sdk.pendingresult.PendingResult.OnFinishListener a0);
public interface OnCancelListener {
void onCancel();
}
public interface OnFinishListener {
void onFinish(java.lang.Object a0, com.corvane.quillo.sdk.Error a1);
}
}
