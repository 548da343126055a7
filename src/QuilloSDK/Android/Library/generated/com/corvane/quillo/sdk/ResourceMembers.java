// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

abstract class ResourceMembers {
public int getResId() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.ResourceSize getSize() { throw new UnsupportedOperationException(); }
public java.lang.String getUrl() { throw new UnsupportedOperationException(); }
public boolean isLocal() { throw new UnsupportedOperationException(); }
public com.squareup.picasso.RequestCreator load(android.content.Context a0) { throw new UnsupportedOperationException(); }
public static com.corvane.quillo.sdk.Resource localResource(com.corvane.quillo.sdk.ResourceSize a0, int a1) { throw new UnsupportedOperationException(); }
public static com.corvane.quillo.sdk.Resource remoteResource(com.corvane.quillo.sdk.ResourceSize a0, java.lang.String a1, int a2) { throw new UnsupportedOperationException(); }
}
