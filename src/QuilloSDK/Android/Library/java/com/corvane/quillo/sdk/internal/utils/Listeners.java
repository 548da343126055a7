package com.corvane.quillo.sdk.internal.utils;

import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter;
import java.util.Set;
import java.util.concurrent.CopyOnWriteArraySet;
import java.util.function.Consumer;

/** Who wants to be told. Listeners may come and go while others are told, and no lock is held meanwhile. */
public final class Listeners<T> {
    private final Set<T> all = new CopyOnWriteArraySet<>();

    public void add(T listener) { all.add(listener); }
    public boolean contains(T listener) { return all.contains(listener); }

    public void remove(T listener) {
        for (T held : all) {
            if (!held.equals(listener)) continue;
            all.remove(held);
            if (held instanceof Adapter adapter) adapter.silence();
        }
    }

    public void tell(Consumer<T> notice) {
        for (T listener : all) notice.accept(listener);
    }
}
