// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import android.content.Context;
import com.squareup.picasso.RequestCreator;

abstract class ResourceMembers {
    public int getResId() { throw new UnsupportedOperationException(); }
    public ResourceSize getSize() { throw new UnsupportedOperationException(); }
    public String getUrl() { throw new UnsupportedOperationException(); }
    public boolean isLocal() { throw new UnsupportedOperationException(); }
    public RequestCreator load(Context context) { throw new UnsupportedOperationException(); }
    public static Resource localResource(ResourceSize size, int resId) { throw new UnsupportedOperationException(); }
    public static Resource remoteResource(ResourceSize size, String url, int resId) { throw new UnsupportedOperationException(); }
}
