// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk.internal.tasks;

import com.corvane.quillo.sdk.pendingresult.PendingResult;
import org.slf4j.Logger;

public class TaskManager {
    public static Logger logger;
    public TaskManager() { }
    public PendingResult runTask(Task task) { throw new UnsupportedOperationException("runTask"); }
    public PendingResult runTasksSequence(Task[] task) { throw new UnsupportedOperationException("runTasksSequence"); }
}
