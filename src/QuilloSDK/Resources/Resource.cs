using System.Collections;
using System.Diagnostics.CodeAnalysis;
using QuilloSDK.Internal;
using QuilloSDK.Internal.Utils;

namespace QuilloSDK;

/// <summary>One picture, at hand or still to be downloaded.</summary>
public sealed class Resource(IResourceImpl impl)
{
    private static readonly Logger logger = new(typeof(Resource));

    public IResourceImpl Impl { get; set; } = impl;

    public ResourceSize Size => Impl.Size;

    public string? Url => Impl.Url;

    /// <summary>The picture itself, or what stands in for it when the download fails.</summary>
    public Picture? Texture => Impl.Texture;

    public bool Local => Impl.Local;

    [return: NotNullIfNotNull(nameof(impl))]
    public static Resource? Create(IResourceImpl? impl) => impl is null ? null : new Resource(impl);

    /// <summary>
    /// A routine that hands over the picture, at once when it is at hand. A download that fails gives <see cref="Texture"/>;
    /// one that is abandoned is given up and calls nobody.
    /// </summary>
    public IEnumerator Load(Action<Picture?> completionHandler)
    {
        if (Local)
        {
            completionHandler(Texture);
            yield break;
        }

        Picture? picture;
        using (var request = Web.Get(Url!))
        {
            yield return request;
            picture = Downloaded(request);
        }
        completionHandler(picture);
    }

    public override string? ToString() => Impl.ToString();

    private Picture? Downloaded(WebRequest request)
    {
        if (request.Result == WebResult.HttpError)
        {
            logger.Warning("Failed to download texture. url: {0}, responsecode: {1}", Url, request.Status);
            return Texture;
        }
        if (request.Result == WebResult.Success && Picture.FromBytes(request.Bytes) is { } picture)
            return picture;
        var error = request.Result == WebResult.Success ? "The answer is no picture." : request.Error;
        logger.Warning("Failed to download texture. url: {0}, error: {1}", Url, error);
        return Texture;
    }
}
