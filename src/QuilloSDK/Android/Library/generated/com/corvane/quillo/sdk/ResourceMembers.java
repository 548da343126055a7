// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import android.content.Context;
import com.squareup.picasso.RequestCreator;

abstract class ResourceMembers {
    public int getResId() { throw new UnsupportedOperationException("getResId"); }
    public ResourceSize getSize() { throw new UnsupportedOperationException("getSize"); }
    public String getUrl() { throw new UnsupportedOperationException("getUrl"); }
    public boolean isLocal() { throw new UnsupportedOperationException("isLocal"); }
    public RequestCreator load(Context context) { throw new UnsupportedOperationException("load"); }
    public static Resource localResource(ResourceSize size, int resId) { throw new UnsupportedOperationException("localResource"); }
    public static Resource remoteResource(ResourceSize size, String url, int resId) { throw new UnsupportedOperationException("remoteResource"); }
}
