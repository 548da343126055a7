// Written by tools/bindings/java.py.
package sfs2x.client.entities;

/** Only its name is needed. */
public class User {
}
