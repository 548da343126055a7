// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import java.util.List;

public interface GameCreateListener {
    void onGameCreate(Object sender, List inviteesIds);
}
