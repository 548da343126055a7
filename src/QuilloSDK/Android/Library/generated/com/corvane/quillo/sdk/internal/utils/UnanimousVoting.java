// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk.internal.utils;

public class UnanimousVoting {
    public UnanimousVoting() { }
    public void addVoter(UnanimousVoting.Voter voter) { throw new UnsupportedOperationException("addVoter"); }
    public boolean containsVoter(UnanimousVoting.Voter voter) { throw new UnsupportedOperationException("containsVoter"); }
    public UnanimousVoting.Listener getListener() { throw new UnsupportedOperationException("getListener"); }
    public boolean getResult() { throw new UnsupportedOperationException("getResult"); }
    public void removeVoter(UnanimousVoting.Voter voter) { throw new UnsupportedOperationException("removeVoter"); }
    public void requestVoteCounting() { throw new UnsupportedOperationException("requestVoteCounting"); }
    public void setListener(UnanimousVoting.Listener listener) { throw new UnsupportedOperationException("setListener"); }

    public interface Voter {
        boolean getVote();
    }

    public interface Listener {
        void onVotingChanged(boolean result);
    }
}
