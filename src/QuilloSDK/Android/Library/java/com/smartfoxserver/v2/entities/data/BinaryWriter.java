package com.smartfoxserver.v2.entities.data;

import java.io.*;
import java.nio.*;
import java.nio.charset.StandardCharsets;
import java.util.Collection;

/** Big-endian; each element is one type byte and its value. What no reader would take fails: nothing is cut short or changed. */
final class BinaryWriter {
    private final ByteArrayOutputStream bytes = new ByteArrayOutputStream();
    private final DataOutputStream out = new DataOutputStream(bytes);
    private int depth;

    byte[] writeRoot(SFSDataWrapper root) {
        try { write(root); } catch (IOException e) { throw new UncheckedIOException(e); }
        return bytes.toByteArray();
    }

    private void write(SFSDataWrapper element) throws IOException {
        SFSDataType type = element.getObject() == null ? SFSDataType.NULL : element.getTypeId();
        out.writeByte(type.ordinal());
        if (type == SFSDataType.NULL) return;
        if (type == SFSDataType.SFS_OBJECT) {
            enter();
            SFSObject tree = (SFSObject) element.getObject();
            length(tree.size());
            for (var entry : tree.entries.entrySet()) { text(entry.getKey()); write(entry.getValue()); }
            depth--;
        } else if (type == SFSDataType.SFS_ARRAY) {
            enter();
            SFSArray array = (SFSArray) element.getObject();
            length(array.size());
            for (var inner : array.elements) write(inner);
            depth--;
        } else if (type == SFSDataType.BYTE_ARRAY) {
            byte[] value = (byte[]) element.getObject();
            out.writeInt(value.length);
            out.write(value);
        } else if (element.getObject() instanceof Collection<?> values) {
            length(values.size());
            for (Object value : values) scalar(value);
        } else scalar(element.getObject());
    }

    private void scalar(Object value) throws IOException {
        if (value instanceof Boolean b) out.writeBoolean(b);
        else if (value instanceof Byte b) out.writeByte(b);
        else if (value instanceof Short s) out.writeShort(s);
        else if (value instanceof Integer i) out.writeInt(i);
        else if (value instanceof Long l) out.writeLong(l);
        else if (value instanceof Float f) out.writeInt(Float.floatToRawIntBits(f));
        else if (value instanceof Double d) out.writeLong(Double.doubleToRawLongBits(d));
        else text((String) value);
    }

    // Not writeUTF: that writes another form of UTF-8. Nor getBytes: it puts a question mark for half a pair.
    private void text(String text) throws IOException {
        ByteBuffer utf8 = StandardCharsets.UTF_8.newEncoder().encode(CharBuffer.wrap(text));
        length(utf8.remaining());
        out.write(utf8.array(), 0, utf8.remaining());
    }

    private void enter() { if (++depth > BinaryReader.MAX_DEPTH) throw new IllegalStateException("The data is nested too deep."); }

    private void length(int length) throws IOException {
        if (length > Short.MAX_VALUE) throw new IllegalStateException("A length of " + length + " can't be written.");
        out.writeShort(length);
    }
}
