// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk.pendingresult;

import com.corvane.quillo.sdk.Error;

public class PendingResultSync {
    public static void cancel(PendingResult thizz) { thizz.cancel(); }
    public static Error getError(PendingResult thizz) { return thizz.getError(); }
    public static PendingResult.OnCancelListener getOnCancelListener(PendingResult thizz) { return thizz.getOnCancelListener(); }
    public static PendingResult.OnFinishListener getOnFinishListener(PendingResult thizz) { return thizz.getOnFinishListener(); }
    public static Object getResult(PendingResult thizz) { return thizz.getResult(); }
    public static boolean isCancelled(PendingResult thizz) { return thizz.isCancelled(); }
    public static boolean isDone(PendingResult thizz) { return thizz.isDone(); }
    public static void setOnCancelListener(PendingResult thizz, PendingResult.OnCancelListener onCancelListener) { thizz.setOnCancelListener(onCancelListener); }
    public static void setOnFinishListener(PendingResult thizz, PendingResult.OnFinishListener onFinishListener) { thizz.setOnFinishListener(onFinishListener); }
}
