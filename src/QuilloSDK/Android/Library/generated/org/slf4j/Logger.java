// Written by tools/bindings/java.py.
package org.slf4j;

/** Only its name is needed. */
public class Logger {
}
