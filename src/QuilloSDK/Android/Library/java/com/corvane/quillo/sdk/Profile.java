package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.internal.utils.Listeners;

/** What the match server knows of a user: a name, the number of an avatar, and the country that the device says. */
final class Profile extends UserProfile {
    private final KnownUser owner;
    private final Listeners<UpdateListener> listeners = new Listeners<>();

    Profile(KnownUser owner) {
        super(owner, null, false, null);
        this.owner = owner;
    }

    @Override public User getOwner() { return owner; }
    @Override public String getDisplayName() { return owner.getName(); }
    @Override public String getAvatar() { return String.valueOf(owner.getAvatarNumber()); }
    @Override public Integer getGender() { return null; }
    @Override public Integer getYearOfBirth() { return null; }
    @Override public String getCity() { return null; }
    @Override public String getCountry() { return owner.getCountry(); }
    @Override public String getEmail() { return null; }

    @Override public void addUpdateListener(UpdateListener listener) { listeners.add(listener); }
    @Override public void removeUpdateListener(UpdateListener listener) { listeners.remove(listener); }
    @Override public boolean containsUpdateListener(UpdateListener listener) { return listeners.contains(listener); }

    @Override public String toString() { return "Profile of " + owner; }

    void tell() { listeners.tell(it -> it.onUpdate(this)); }
}
