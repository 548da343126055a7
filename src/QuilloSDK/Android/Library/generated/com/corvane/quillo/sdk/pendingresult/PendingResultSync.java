// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk.pendingresult;

public class PendingResultSync {
public static void cancel(com.corvane.quillo.sdk.pendingresult.PendingResult a0) { a0.cancel(); }
public static com.corvane.quillo.sdk.Error getError(com.corvane.quillo.sdk.pendingresult.PendingResult a0) { return a0.getError(); }
public static com.corvane.quillo.sdk.pendingresult.PendingResult.OnCancelListener getOnCancelListener(com.corvane.quillo.sdk.pendingresult.PendingResult a0) { return a0.getOnCancelListener(); }
public static com.corvane.quillo.sdk.pendingresult.PendingResult.OnFinishListener getOnFinishListener(com.corvane.quillo.sdk.pendingresult.PendingResult a0) { return a0.getOnFinishListener(); }
public static java.lang.Object getResult(com.corvane.quillo.sdk.pendingresult.PendingResult a0) { return a0.getResult(); }
public static boolean isCancelled(com.corvane.quillo.sdk.pendingresult.PendingResult a0) { return a0.isCancelled(); }
public static boolean isDone(com.corvane.quillo.sdk.pendingresult.PendingResult a0) { return a0.isDone(); }
public static void setOnCancelListener(com.corvane.quillo.sdk.pendingresult.PendingResult a0, com.corvane.quillo.sdk.pendingresult.PendingResult.OnCancelListener a1) { a0.setOnCancelListener(a1); }
public static void setOnFinishListener(com.corvane.quillo.sdk.pendingresult.PendingResult a0, com.corvane.quillo.sdk.pendingresult.PendingResult.OnFinishListener a1) { a0.setOnFinishListener(a1); }
}
