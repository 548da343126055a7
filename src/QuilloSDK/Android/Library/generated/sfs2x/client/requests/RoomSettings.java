// Written by tools/bindings/java.py.
package sfs2x.client.requests;

/** Only its name is needed. */
public class RoomSettings {
}
