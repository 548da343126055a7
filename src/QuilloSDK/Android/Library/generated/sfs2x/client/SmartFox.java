// Written by tools/bindings/java.py.
package sfs2x.client;

/** Only its name is needed. */
public class SmartFox {
}
