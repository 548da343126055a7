// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

/** Only its name is needed. */
public class UserAccountType {
}
