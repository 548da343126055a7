// Written by tools/bindings/java.py.
package com.squareup.picasso;

/** Only its name is needed. */
public class RequestCreator {
}
