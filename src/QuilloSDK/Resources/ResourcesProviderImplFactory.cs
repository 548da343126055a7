/*
 * Gets the platform's side of a ResourcesProvider from QuilloPlatform.Current, asking anew on each
 * call.
 */
namespace QuilloSDK.Internal;

public static class ResourcesProviderImplFactory
{
    public static IResourcesProviderImpl Create() => QuilloPlatform.Current.CreateResourcesProvider();
}
