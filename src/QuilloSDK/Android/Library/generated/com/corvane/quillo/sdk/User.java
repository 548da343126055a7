// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.ISFSArray;
import java.util.Collection;
import java.util.List;

public class User {
    public User(Quillo quillo, sfs2x.client.entities.User sfsUser, ISFSArray sfsProfile) { }
    public int getId() { throw new UnsupportedOperationException(); }
    public String getName() { throw new UnsupportedOperationException(); }
    public UserProfile getProfile() { throw new UnsupportedOperationException(); }
    public sfs2x.client.entities.User getSfsUser() { throw new UnsupportedOperationException(); }
    public UserVariable getUserVariable(String name) { throw new UnsupportedOperationException(); }
    public List getUserVariables() { throw new UnsupportedOperationException(); }
    public boolean isItMe() { throw new UnsupportedOperationException(); }
    public void setUserVariables(Collection userVariables) { throw new UnsupportedOperationException(); }
}
