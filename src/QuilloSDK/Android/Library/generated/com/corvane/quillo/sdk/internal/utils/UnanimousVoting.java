// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk.internal.utils;

public class UnanimousVoting {
public UnanimousVoting() {  }
public void addVoter(com.corvane.quillo.sdk.internal.utils.UnanimousVoting.Voter a0) { throw new UnsupportedOperationException(); }
public boolean containsVoter(com.corvane.quillo.sdk.internal.utils.UnanimousVoting.Voter a0) { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.internal.utils.UnanimousVoting.Listener getListener() { throw new UnsupportedOperationException(); }
public boolean getResult() { throw new UnsupportedOperationException(); }
public void removeVoter(com.corvane.quillo.sdk.internal.utils.UnanimousVoting.Voter a0) { throw new UnsupportedOperationException(); }
public void requestVoteCounting() { throw new UnsupportedOperationException(); }
public void setListener(com.corvane.quillo.sdk.internal.utils.UnanimousVoting.Listener a0) { throw new UnsupportedOperationException(); }
public interface Voter {
boolean getVote();
}
public interface Listener {
void onVotingChanged(boolean a0);
}
}
