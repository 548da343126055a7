// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk.internal.tasks;

public class TaskManager {
public TaskManager() {  }
public static org.slf4j.Logger logger;
public com.corvane.quillo.sdk.pendingresult.PendingResult runTask(com.corvane.quillo.sdk.internal.tasks.Task a0) { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.pendingresult.PendingResult runTasksSequence(com.corvane.quillo.sdk.internal.tasks.Task[] a0) { throw new UnsupportedOperationException(); }
}
