package com.smartfoxserver.v2.entities.data;

import java.nio.*;
import java.nio.charset.StandardCharsets;
import java.util.*;

/** Reads what another player sent, which may be anything: lengths are held against what is left, and depth is limited. */
final class BinaryReader {
    private static final SFSDataType[] TYPES = SFSDataType.values();
    private final ByteBuffer in;
    private int depth;

    BinaryReader(byte[] data) { in = ByteBuffer.wrap(data); }

    Object readRoot(SFSDataType expected) {
        SFSDataWrapper root = read();
        if (root.getTypeId() != expected || in.hasRemaining()) throw new IllegalArgumentException("The data is no " + expected + ".");
        return root.getObject();
    }

    private SFSDataWrapper read() {
        int code = in.get();
        if (code < 0 || code >= SFSDataType.CLASS.ordinal()) throw new IllegalArgumentException("Unknown element type " + code + ".");
        return new SFSDataWrapper(TYPES[code], value(TYPES[code]));
    }

    private Object value(SFSDataType type) {
        switch (type) {
            case NULL: return null;
            case BYTE_ARRAY: byte[] bytes = new byte[count(in.getInt(), 1)]; in.get(bytes); return bytes;
            case SFS_OBJECT: {
                enter();
                SFSObject tree = new SFSObject();
                for (int i = count(in.getShort(), 3); i > 0; i--) tree.put(text(), read());
                depth--;
                return tree;
            }
            case SFS_ARRAY: {
                enter();
                SFSArray array = new SFSArray();
                for (int i = count(in.getShort(), 1); i > 0; i--) array.add(read());
                depth--;
                return array;
            }
            default:
                if (type.ordinal() <= SFSDataType.UTF_STRING.ordinal()) return scalar(type);
                SFSDataType element = TYPES[type.ordinal() - 8];
                List<Object> values = new ArrayList<>();
                for (int i = count(in.getShort(), 1); i > 0; i--) values.add(scalar(element));
                return values;
        }
    }

    private Object scalar(SFSDataType type) {
        switch (type) {
            case BOOL: return in.get() != 0;
            case BYTE: return in.get();
            case SHORT: return in.getShort();
            case INT: return in.getInt();
            case LONG: return in.getLong();
            case FLOAT: return in.getFloat();
            case DOUBLE: return in.getDouble();
            default: return text();
        }
    }

    private String text() {
        byte[] utf8 = new byte[count(in.getShort(), 1)];
        in.get(utf8);
        return new String(utf8, StandardCharsets.UTF_8);
    }

    private void enter() { if (++depth > 64) throw new IllegalArgumentException("The data is nested too deep."); }

    private int count(int announced, int smallest) {
        if (announced < 0 || (long) announced * smallest > in.remaining()) throw new BufferUnderflowException();
        return announced;
    }
}
