// Written by tools/bindings/java.py.
package android.content;

/** Only its name is needed. */
public class Context {  }
