// Written by tools/bindings/java.py.
package android.graphics.drawable;

/** Only its name is needed. */
public class Drawable {
}
