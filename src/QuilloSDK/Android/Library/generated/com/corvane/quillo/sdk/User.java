// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.ISFSArray;
import java.util.Collection;
import java.util.List;

public class User {
    public User(Quillo quillo, sfs2x.client.entities.User sfsUser, ISFSArray sfsProfile) { }
    public int getId() { throw new UnsupportedOperationException("getId"); }
    public String getName() { throw new UnsupportedOperationException("getName"); }
    public UserProfile getProfile() { throw new UnsupportedOperationException("getProfile"); }
    public sfs2x.client.entities.User getSfsUser() { throw new UnsupportedOperationException("getSfsUser"); }
    public UserVariable getUserVariable(String name) { throw new UnsupportedOperationException("getUserVariable"); }
    public List getUserVariables() { throw new UnsupportedOperationException("getUserVariables"); }
    public boolean isItMe() { throw new UnsupportedOperationException("isItMe"); }
    public void setUserVariables(Collection userVariables) { throw new UnsupportedOperationException("setUserVariables"); }
}
