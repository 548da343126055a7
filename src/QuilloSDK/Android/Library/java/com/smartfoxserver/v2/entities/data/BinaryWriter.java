package com.smartfoxserver.v2.entities.data;

import java.io.*;
import java.nio.charset.StandardCharsets;
import java.util.Collection;

/** Big-endian; each element is one type byte and its value. What doesn't fit its length field fails. */
final class BinaryWriter {
    private final ByteArrayOutputStream bytes = new ByteArrayOutputStream();
    private final DataOutputStream out = new DataOutputStream(bytes);

    byte[] writeRoot(SFSDataWrapper root) {
        try { write(root); } catch (IOException e) { throw new UncheckedIOException(e); }
        return bytes.toByteArray();
    }

    private void write(SFSDataWrapper element) throws IOException {
        SFSDataType type = element.getObject() == null ? SFSDataType.NULL : element.getTypeId();
        out.writeByte(type.ordinal());
        if (type == SFSDataType.NULL) return;
        if (type == SFSDataType.SFS_OBJECT) {
            SFSObject tree = (SFSObject) element.getObject();
            length(tree.size());
            for (var entry : tree.entries.entrySet()) { text(entry.getKey()); write(entry.getValue()); }
        } else if (type == SFSDataType.SFS_ARRAY) {
            SFSArray array = (SFSArray) element.getObject();
            length(array.size());
            for (var inner : array.elements) write(inner);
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

    // Not writeUTF: that writes another form of UTF-8.
    private void text(String text) throws IOException {
        byte[] utf8 = text.getBytes(StandardCharsets.UTF_8);
        length(utf8.length);
        out.write(utf8);
    }

    private void length(int length) throws IOException {
        if (length > Short.MAX_VALUE) throw new IllegalStateException("A length of " + length + " can't be written.");
        out.writeShort(length);
    }
}
