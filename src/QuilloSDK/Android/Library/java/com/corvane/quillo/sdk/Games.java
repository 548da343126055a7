package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.ISFSObject;

/** The match that runs, if one does. */
final class Games extends GameManager {
    private final Quillo quillo;
    private volatile MatchRoom room;

    Games(Quillo quillo) {
        super(quillo);
        this.quillo = quillo;
    }

    @Override public Quillo getQuillo() { return quillo; }
    @Override public GameRoom getGameRoom() { return room; }

    @Override public void cancel() {
        MatchRoom left = room;
        if (left != null) quillo.ask("leave", "room", left.getId());
    }

    @Override public String toString() { return "Games in " + room; }

    void open(ISFSObject notice) { room = new MatchRoom(quillo, notice); }

    void lose() { room = null; }

    void hear(ISFSObject notice) {
        MatchRoom playing = room;
        KnownUser user = quillo.user(notice.getInt("user"));
        if (playing == null || user == null) return;
        switch (notice.getUtfString("do")) {
            case "loaded" -> playing.load(user);
            case "message" -> playing.receive(notice.getSFSObject("data"), user);
            default -> {
                if (user.isItMe()) room = null;
                playing.leave(user);
            }
        }
    }
}
