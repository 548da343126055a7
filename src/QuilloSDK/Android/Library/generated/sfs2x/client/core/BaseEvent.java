// Written by tools/bindings/java.py.
package sfs2x.client.core;

/** Only its name is needed. */
public class BaseEvent {
}
