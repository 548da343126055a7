package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.*;
import java.util.*;

/** A user of the match server. There is one object for each, so that they are compared by it. */
final class KnownUser extends User {
    private final Quillo quillo;
    private final int id;
    private final Profile profile = new Profile(this);
    private volatile ISFSObject told;

    KnownUser(Quillo quillo, int id) {
        super(quillo, null, null);
        this.quillo = quillo;
        this.id = id;
    }

    @Override public int getId() { return id; }
    @Override public String getName() { return told.getUtfString("name"); }
    @Override public boolean isItMe() { return quillo.getMySelf() == this; }
    @Override public UserProfile getProfile() { return profile; }

    @Override public UserVariable getUserVariable(String name) {
        SFSDataWrapper found = variables().get(name);
        return found == null ? null : new UserVariable(name, found.getObject());
    }

    @Override public List<UserVariable> getUserVariables() {
        List<UserVariable> all = new ArrayList<>();
        for (Object name : variables().getKeys()) all.add(getUserVariable((String) name));
        return all;
    }

    @Override public void setUserVariables(Collection changed) {
        SFSObject values = new SFSObject();
        for (Object it : changed) ((UserVariable) it).writeTo(values);
        quillo.ask("variables", "values", values);
    }

    @Override public String toString() { return getName(); }

    int getAvatarNumber() { return told.getInt("avatar"); }
    String getCountry() { return told.getUtfString("country"); }

    void update(ISFSObject notice) {
        boolean isNew = told == null;
        told = notice;
        if (!isNew) profile.tell();
    }

    private ISFSObject variables() { return told.getSFSObject("variables"); }
}
