package com.smartfoxserver.v2.entities.data;

import java.nio.*;
import java.nio.charset.*;
import java.util.*;

/** Reads what another player sent, which may be anything: lengths are held against what is left, and depth is limited. */
final class BinaryReader {
    /** How deep trees may be nested, the root counted. */
    static final int MAX_DEPTH = 64;

    private static final SFSDataType[] TYPES = SFSDataType.values();
    private final ByteBuffer in;
    private int depth;

    BinaryReader(byte[] data) { in = ByteBuffer.wrap(data); }

    Object readRoot(SFSDataType expected) {
        if (in.get() != expected.ordinal()) throw new IllegalArgumentException("The data is no " + expected + ".");
        Object root = value(expected);
        if (in.hasRemaining()) throw new IllegalArgumentException(in.remaining() + " bytes follow the data.");
        return root;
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
                for (int i = count(in.getShort(), 3); i > 0; i--) {
                    if (tree.entries.put(text(), read()) != null) throw new IllegalArgumentException("A key comes twice.");
                }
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
        int length = count(in.getShort(), 1);
        ByteBuffer utf8 = in.slice().limit(length);
        in.position(in.position() + length);
        try {
            return StandardCharsets.UTF_8.newDecoder().decode(utf8).toString();
        } catch (CharacterCodingException damaged) {
            throw new IllegalArgumentException("A text is no UTF-8.", damaged);
        }
    }

    private void enter() { if (++depth > MAX_DEPTH) throw new IllegalArgumentException("The data is nested too deep."); }

    private int count(int announced, int smallest) {
        if (announced < 0 || (long) announced * smallest > in.remaining()) throw new BufferUnderflowException();
        return announced;
    }
}
