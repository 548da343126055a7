// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk.internal.tasks;

public interface Task {
    void setParam(Object param);
}
