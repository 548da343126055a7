package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.*;
import engine.android.Player;
import java.io.*;
import java.net.*;
import java.nio.ByteBuffer;
import java.util.concurrent.*;

/** Trees to and from the match server, each behind its length in four bytes. */
final class Connection {
    private static final int LONGEST = 1 << 20;
    private static final int PATIENCE = 3000;

    private final Socket socket = new Socket();
    private final DataInputStream in;
    private final OutputStream out;
    // Whoever sends never waits for the network.
    private final ExecutorService sender = Executors.newSingleThreadExecutor(work -> {
        Thread thread = new Thread(work, "quillo-sender");
        thread.setDaemon(true);
        return thread;
    });

    Connection(String address, int port) throws IOException {
        try {
            socket.connect(new InetSocketAddress(address, port), PATIENCE);
            socket.setTcpNoDelay(true);
            Player.keepFiles();
            in = new DataInputStream(new BufferedInputStream(socket.getInputStream()));
            out = socket.getOutputStream();
        } catch (IOException | RuntimeException failure) {
            close();
            throw failure;
        }
    }

    /** Waits for the next one. What isn't a tree ends the connection. */
    ISFSObject read() throws IOException {
        int length = in.readInt();
        if (length < 0 || length > LONGEST) throw new IOException("A frame of " + length + " bytes.");
        byte[] frame = new byte[length];
        in.readFully(frame);
        try {
            return SFSObject.newFromBinaryData(frame);
        } catch (RuntimeException damaged) {
            throw new IOException(damaged);
        }
    }

    void write(ISFSObject tree) {
        byte[] bytes = tree.toBinary();
        byte[] frame = ByteBuffer.allocate(4 + bytes.length).putInt(bytes.length).put(bytes).array();
        try {
            sender.execute(() -> {
                try {
                    out.write(frame);
                } catch (IOException failure) {
                    close(); // which the reading thread finds out
                }
            });
        } catch (RejectedExecutionException closed) {
            // Likewise.
        }
    }

    void close() {
        sender.shutdown();
        try {
            socket.close();
        } catch (IOException ignored) {
            // It is gone all the same.
        }
    }
}
