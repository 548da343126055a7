/*
 * Gets portraits in two ways: through the graph of the logged-in network, or by a web request in a
 * routine that needs no log-in. Both end in Keep, which makes the sprite, stores it as the last
 * picture and in the list by person, then calls the caller's callback and sends the app event.
 * Failures end in HandleError, which also calls back first and sends an event afterwards.
 */
using System.Collections;
using static Duvanto.FacebookQueriesHelper;

namespace Duvanto;

/// <summary>Fetches portraits, through the graph or from the web, and keeps the last one of each person.</summary>
public sealed partial class FacebookHelper
{
    /// <summary>What is cut out of a portrait.</summary>
    public enum PictureSizeType
    {
        /// <summary>All of it.</summary>
        DEFAULT = 0,

        /// <summary>128 × 128.</summary>
        CUSTOM = 1,

        /// <summary>As large as its shorter side.</summary>
        SQUARE = 2,
    }

    private const int CustomSide = 128;
    private const string Handler = "HandleFacebookUserPictureResult";

    public Sprite? profilePicture;
    public Picture? profilePictureTexture;
    /// <summary>
    /// Null until Keep stores the first picture. A newer picture of the same facebookID replaces
    /// the older entry instead of being added.
    /// </summary>
    public List<FBProfilePicture>? profilePictureCachedList;
    public string lastProfilePictureQuery = "";
    public PictureSizeType lastProfilePictureSizeType;

    public Sprite? ProfilePicture => profilePicture;

    public List<FBProfilePicture>? ProfilePictureList => profilePictureCachedList;

    /// <summary>
    /// Without a token the id is null, but the log-in check comes before the query is built.
    /// </summary>
    public void GetMyFacebookProfilePicture(
        Action<FBProfilePicture>? callbackSucceed, Action<string>? callbackError, PictureQueryType pictureQueryType, int width, int height) =>
        GetFacebookProfilePicture(Network?.Token?.UserId, callbackSucceed, callbackError, pictureQueryType, width, height);

    /// <param name="facebookID">The player's own picture without one.</param>
    public void GetFacebookProfilePicture(
        string? facebookID, Action<FBProfilePicture>? callbackSucceed, Action<string>? callbackError, PictureQueryType pictureQueryType,
        int width, int height)
    {
        // When this yields no network, LoggedIn has already told the caller and the listeners, so
        // nothing is left to report here.
        if (LoggedIn(nameof(GetFacebookProfilePicture), AppEvent.FacebookUserPictureError, callbackError) is not { } network)
            return;
        // The local copy belongs to this call. The field may already hold a later query when the
        // answer comes, and the error text must name the right one.
        var query = lastProfilePictureQuery = string.IsNullOrEmpty(facebookID)
            ? GetProfilePictureQuery(pictureQueryType, width, height, true)
            : GetProfilePictureQuery(facebookID, pictureQueryType, width, height, true);
        Write($"GetFacebookProfilePicture: query: {query}");
        network.Get(query, result =>
        {
            // FaultOf goes first because it also covers a null result; only after it may Texture
            // be read.
            var fault = FaultOf(result, Handler) ?? (result.Texture is null ? $"{Handler}: Texture is null!" : null);
            if (fault is null)
                Keep(result.Texture, facebookID, PictureSizeType.DEFAULT, query, callbackSucceed, callbackError);
            else
                HandleError($"{fault}, Query: {query}", AppEvent.FacebookUserPictureError, callbackError);
        });
    }

    /// <summary>
    /// No log-in check follows on this way, so "me" fills the place of the id when there is no
    /// token.
    /// </summary>
    public void GetMyFacebookProfilePictureByWWWRequest(
        PictureQueryType type, int width, int height, Action<FBProfilePicture>? callbackSucceed, Action<string>? callbackError) =>
        GetFacebookProfilePictureByWWWRequest(Network?.Token?.UserId ?? "me", type, width, height, callbackSucceed, callbackError);

    /// <summary>Needs no log-in.</summary>
    public void GetFacebookProfilePictureByWWWRequest(
        string facebookID, PictureQueryType type, int width, int height, Action<FBProfilePicture>? callbackSucceed, Action<string>? callbackError) =>
        StartRoutine(GetFacebookProfilePictureByWWWRequestImpl(facebookID, type, width, height, callbackSucceed, callbackError));

    public IEnumerator GetFacebookProfilePictureByWWWRequestImpl(
        string facebookID, PictureQueryType type, int width, int height, Action<FBProfilePicture>? callbackSucceed, Action<string>? callbackError)
    {
        var address = MenuLinks.Current.GRAPH_URL + GetProfilePictureQuery(facebookID, type, width, height, true);
        // Stays open across the wait below and is disposed when the routine ends, so the picture
        // has to be taken before that.
        using var request = Web.Get(address);
        Write($"getFBProfilePictureByWWWRequest {address} \t www.error: {request.Error}");
        yield return request;
        Write($"getFBProfilePictureByWWWRequest: waiting: {request.Bytes.Length}");
        // The null shape keeps the whole picture and leaves lastProfilePictureSizeType alone. A
        // missing picture is reported by Keep.
        Keep(request.Picture, facebookID, null, address, callbackSucceed, callbackError);
    }

    /// <summary>
    /// A null or empty id answers null without a search, as does a list that hasn't been made yet.
    /// </summary>
    public FBProfilePicture? GetFacebookProfilePictureFromCachedList(string? facebookID) =>
        string.IsNullOrEmpty(facebookID) ? null : profilePictureCachedList?.Find(it => it.facebookID == facebookID);

    /// <param name="shape">None leaves the last one.</param>
    private void Keep(
        Picture? texture, string? facebookID, PictureSizeType? shape, string query, Action<FBProfilePicture>? callbackSucceed,
        Action<string>? callbackError)
    {
        try
        {
            // Thrown inside the try on purpose: the catch below turns it into the same error
            // report as any other failure.
            if (texture is null)
                throw new InvalidDataException("There is no picture.");
            // For a picture of 200 × 150, SQUARE gives 150 and CUSTOM 128. DEFAULT and no shape
            // give null, which means no cutting.
            var side = shape switch
            {
                PictureSizeType.SQUARE => Math.Min(texture.Width, texture.Height),
                PictureSizeType.CUSTOM => CustomSide,
                _ => (int?)null,
            };
            // The area starts at (0, 0), so the cut is taken from a corner and not from the
            // middle.
            profilePicture = new Sprite(texture, side is { } length ? new PixelArea(0, 0, length, length) : null);
            profilePictureTexture = texture;
            lastProfilePictureSizeType = shape ?? lastProfilePictureSizeType;
            var picture = new FBProfilePicture(profilePicture, facebookID);
            profilePictureCachedList ??= [];
            // FindIndex answers -1 for a person who isn't in the list yet.
            var known = profilePictureCachedList.FindIndex(it => it.facebookID == facebookID);
            if (known < 0)
                profilePictureCachedList.Add(picture);
            else
                profilePictureCachedList[known] = picture;
            // Comes after the storing, so the callback can already read ProfilePicture and the
            // list. If it throws, the picture stays stored, the success event is skipped and the
            // error callback is called as well.
            callbackSucceed?.Invoke(picture);
            Tell(AppEvent.FacebookUserPictureFetched, picture);
        }
        catch (Exception failure)
        {
            // Whoever waits for the picture hears of it, also when the fault is their own.
            HandleError($"{Handler}: Exception: {failure.Message}, Query: {query}", AppEvent.FacebookUserPictureError, callbackError);
        }
    }
}
