// Written by tools/bindings/java.py.
package sfs2x.client.entities.variables;

/** Only its name is needed. */
public class UserVariable {
}
