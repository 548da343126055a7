package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.*;
import java.util.*;

/** Trees as the match server speaks them: what is to be done under "do", the rest under names of their own. */
final class Notice {
    private Notice() { }

    static SFSObject of(String what, Object... keysAndValues) {
        SFSObject tree = new SFSObject();
        tree.putUtfString("do", what);
        for (int i = 0; i < keysAndValues.length; i += 2) {
            Object value = keysAndValues[i + 1];
            tree.put((String) keysAndValues[i], new SFSDataWrapper(type(value), value));
        }
        return tree;
    }

    static List<Integer> numbers(ISFSObject tree, String key) { return list(tree, key); }

    static String[] texts(ISFSObject tree, String key) { return Notice.<String>list(tree, key).toArray(String[]::new); }

    @SuppressWarnings("unchecked")
    private static <T> List<T> list(ISFSObject tree, String key) { return (List<T>) tree.get(key).getObject(); }

    private static SFSDataType type(Object value) {
        if (value instanceof Integer) return SFSDataType.INT;
        if (value instanceof Long) return SFSDataType.LONG;
        if (value instanceof Boolean) return SFSDataType.BOOL;
        if (value instanceof List) return SFSDataType.INT_ARRAY;
        if (value instanceof ISFSObject) return SFSDataType.SFS_OBJECT;
        return SFSDataType.UTF_STRING;
    }
}
