// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk.internal.utils;

public class UnanimousVoting {
    public UnanimousVoting() { }
    public void addVoter(UnanimousVoting.Voter voter) { throw new UnsupportedOperationException(); }
    public boolean containsVoter(UnanimousVoting.Voter voter) { throw new UnsupportedOperationException(); }
    public UnanimousVoting.Listener getListener() { throw new UnsupportedOperationException(); }
    public boolean getResult() { throw new UnsupportedOperationException(); }
    public void removeVoter(UnanimousVoting.Voter voter) { throw new UnsupportedOperationException(); }
    public void requestVoteCounting() { throw new UnsupportedOperationException(); }
    public void setListener(UnanimousVoting.Listener listener) { throw new UnsupportedOperationException(); }

    public interface Voter {
        boolean getVote();
    }

    public interface Listener {
        void onVotingChanged(boolean result);
    }
}
