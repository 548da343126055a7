using System.Collections;
using System.Numerics;
using static Duvanto.PrefsValues;

namespace Duvanto;

/// <summary>Has a picture composed and shows it. For those of a screen it opens that screen for a moment.</summary>
public sealed class SharePictureShow : Component
{
    private const float SettleSeconds = 0.6f;

    private Action? showAgain;

    /// <summary>Gives way to the screens.</summary>
    public SceneObject Page { get; set; } = null!;

    public RawImage View { get; set; } = null!;

    private static TexturesScript Pictures => TexturesScript.Instance!;

    protected override void OnStart() => ShowTwitter();

    public void ShowTwitter() => Show(() => Compose(SharePlace.NORMAL, TexturesScript.TargetSocialService.TWITTER));

    public void ShowInstagram() => Show(() => Compose(SharePlace.NORMAL, TexturesScript.TargetSocialService.INSTAGRAM));

    public void ShowStatistics() => StartRoutine(Photograph(SceneNames.Statistics, SharePlace.STATISTICS));

    public void ShowResult() => StartRoutine(Photograph(SceneNames.Summary, SharePlace.SUMMUP_OFFLINE));

    public void ShowNumber() => Show(() => Pictures.IntToTexture(Dice.Range(0, 100_000), 1));

    public void NextLanguage()
    {
        var texts = LanguageManager.Instance!;
        texts.gameLanguage = (LanguageManager.GameLanguages)((int)texts.gameLanguage % 15 + 1);
        texts.ReInit();
        showAgain?.Invoke();
    }

    private static Picture Compose(SharePlace place, TexturesScript.TargetSocialService service)
    {
        PrefsManager.Instance.sharePressPlace = place;
        return Pictures.GenerateShareImage(service);
    }

    private IEnumerator Photograph(string screen, SharePlace place)
    {
        Page.SetActive(false);
        if (Scenes.ByName(screen) is { } before)
            Scenes.Unload(before.BuildIndex);
        yield return null;
        var load = Scenes.LoadBeside(screen);
        yield return load;
        foreach (var root in load.Scene!.Roots.ToArray())
            root.SendBelow(ZelSceneLoader.SetSceneActive, true);
        if (ZelSummarySceneController.FindInstance() is { } summary)
            ShowSample(summary);
        yield return Wait.Seconds(SettleSeconds);
        var settings = PrefsManager.Instance;
        (settings.sharePressPlace, settings.lastGeneratedImagePlace) = (place, SharePlace.NULL);
        yield return Pictures.SaveScreenshot();
        Scenes.Unload(load.Scene.BuildIndex);
        Page.SetActive(true);
        Show(() => Compose(place, TexturesScript.TargetSocialService.TWITTER));
        showAgain = () => StartRoutine(Photograph(screen, place));
    }

    /// <summary>A match that was won against the computer.</summary>
    private static void ShowSample(ZelSummarySceneController summary)
    {
        var avatars = new ResourcesProvider();
        List<ZelGamePlayerInfo> players =
        [
            new()
            {
                ID = 0, name = "Ada", mySelf = true, avatar = avatars.GetAvatarForOfflineUsageResource(ResourceSize.NORMAL),
                largeAvatar = avatars.GetAvatarForOfflineUsageResource(ResourceSize.LARGE),
            },
            new() { ID = 1, name = "CPU", avatar = avatars.GetAvatarForAIPlayerResource(ResourceSize.NORMAL) },
        ];
        var match = new ZelGameState([0, 1]) { result = ZelResult.WIN, winnerId = 0, winnerColor = PawnColor.BLACK_PAWN };
        (match.playersStates[0].pawnColor, match.playersStates[1].pawnColor) = (PawnColor.BLACK_PAWN, PawnColor.WHITE_PAWN);
        foreach (var place in Enumerable.Range(0, 64))
            match.currentBoardField.boardPos[place / 8, place % 8] = place < 41 ? ZelField.BoardValue.BLACK : ZelField.BoardValue.WHITE;
        summary.ShowSummary(players, match, default, ZelGameOverReason.GAME_FINISHED, null);
    }

    private void Show(Func<Picture> make)
    {
        showAgain = () => Show(make);
        var picture = make();
        var room = View.Object.Parent!.Rect!.Size;
        View.Picture = picture;
        View.Rect.Place(Theme.Centre, Vector2.Zero, new Vector2(picture.Width, picture.Height) * Math.Min(room.X / picture.Width, room.Y / picture.Height));
    }
}
