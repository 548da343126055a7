package com.corvane.quillo.sdk;

/** A picture that the program has, or can load. */
public class Resource extends ResourceMembers {
    private final ResourceSize size;
    private final String url;
    private final int resId;

    private Resource(ResourceSize size, String url, int resId) {
        this.size = size;
        this.url = url;
        this.resId = resId;
    }

    public static Resource localResource(ResourceSize size, int resId) { return new Resource(size, null, resId); }
    public static Resource remoteResource(ResourceSize size, String url, int resId) { return new Resource(size, url, resId); }

    @Override public ResourceSize getSize() { return size; }
    @Override public String getUrl() { return url; }
    @Override public int getResId() { return resId; }
    @Override public boolean isLocal() { return url == null; }
}
