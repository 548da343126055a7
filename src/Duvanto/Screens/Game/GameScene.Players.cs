using System.Numerics;
using static Look.Make;

namespace Duvanto;

/// <summary>The players' bars with their clocks, and the live score beside them.</summary>
public static partial class GameScene
{
    private const float UpperBarY = 660;
    private const float BottomBarY = -652;
    private const float ScoreX = 36;
    private const float ScoreSize = 132;
    private const float GlowSeconds = 0.25f;

    // From the bar's left edge.
    private const float PortraitX = 108;
    private const float TextX = 220;
    private const float TextWidth = 262;

    private static readonly Vector2 barSize = new(1040, 236);

    /// <summary>On tall screens the trays hang higher in the bars than in their middle: there the bars are that much higher, too.</summary>
    private static float BarGrowth => ScalerObjectManager.instance is { } screen && screen.IsIphoneXRes() ? 21 : 0;

    private static void BuildPlayers(SceneObject content, ZelGameSceneController screen)
    {
        var clocks = new SceneObject("TimeBars", content) { Tag = ZelTimeBarManager.TIME_BAR_MANAGER_TAG }.Add<ZelTimeBarManager>();
        screen.timerBarManager = clocks;
        clocks.gameSceneController = screen;

        var canvas = Canvas("PlayerBarsCanvas", content);
        canvas.Get<Canvas>()!.SortingLayer = GameLayers.PlayerBars;
        var bars = canvas.Add<ZelPlayerBarManager>();
        screen.playerBarManager = bars;
        bars.gameSceneController = screen;
        bars.upperPlayerBar = BuildBar(screen, "UpperBar", canvas, UpperBarY, ZelFilledBar.UPPER_FILLED_BAR_TAG);
        bars.bottomPlayerBar = BuildBar(screen, "BottomBar", canvas, BottomBarY, ZelFilledBar.BOTTOM_FILLED_BAR_TAG);
        screen.waitingText = BuildWaitingText(screen, bars.upperPlayerBar.portraitImage.Object.Parent!);
        clocks.upperProgressBar = bars.upperPlayerBar.playerPanel.timeProgressBar;
        clocks.bottomProgressBar = bars.bottomPlayerBar.playerPanel.timeProgressBar;

        var counters = Canvas("CounterCanvas", canvas);
        counters.Rect!.Fill();
        screen.counterCanvas = counters;
        bars.upperCounter = BuildCounter("upperCounter", counters, UpperBarY);
        bars.bottomCounter = BuildCounter("bottomCounter", counters, BottomBarY);
        (screen.topCounterWhite, screen.topCounterWhiteText) = BuildScore("topCounterWhite", bars.upperCounter, isWhite: true);
        (screen.topCounterBlack, screen.topCounterBlackText) = BuildScore("topCounterBlack", bars.upperCounter, isWhite: false);
        (screen.bottomCounterWhite, screen.bottomCounterWhiteText) = BuildScore("bottomCounterWhite", bars.bottomCounter, isWhite: true);
        (screen.bottomCounterBlack, screen.bottomCounterBlackText) = BuildScore("bottomCounterBlack", bars.bottomCounter, isWhite: false);
    }

    private static ZelPlayerBar BuildBar(ZelGameSceneController screen, string name, SceneObject canvas, float y, string clockTag)
    {
        var bar = Box(name, canvas).Add<ZelPlayerBar>();
        PlaceOutwards(bar.Object.Rect!, new Vector2(0, y), barSize);
        var frame = Skinned("Frame", bar.Object, "playerBar");
        frame.Rect.Fill(top: -BarGrowth);
        bar.barHighlight = BuildGlow(frame.Object);
        bar.portraitImage = BuildPortrait(frame.Object);
        bar.playerPanel = BuildPanel(screen, frame.Object, clockTag);
        return bar;
    }

    /// <summary>
    /// At its place on an ordinary screen; on a tall one farther from the board, which grows there. Like the board it goes by the screen that
    /// the game was started with.
    /// </summary>
    private static void PlaceOutwards(RectArea area, Vector2 place, Vector2 size)
    {
        var spare = ScalerObjectManager.instance is { } scaler && scaler.IsIphoneXRes()
            ? scaler.aspectRatioHW * Engine.Canvas.Reference.X - Engine.Canvas.Reference.Y
            : 0;
        var outwards = 0.05f * place.Y / UpperBarY * spare;
        place.Y += Math.Sign(place.Y) * BarGrowth + outwards;
        area.Place(Theme.Centre, place, size);
    }

    private static ZelBarHighlight BuildGlow(SceneObject bar)
    {
        var glow = Picture("Highlight", bar, "Pictures/Interface/bar-highlight");
        glow.Rect.Fill(-16, -16, -16, -16);
        glow.Color = Color.White.WithAlpha(0);
        var clips = glow.Object.Add<SpriteClips>();
        clips.Clips =
        [
            new(ZelBarHighlight.ANIMATION_HIGHLIGHT_APPEAR, [glow.Sprite!], GlowSeconds) { Fade = (0, 1) },
            new(ZelBarHighlight.ANIMATION_HIGHLIGHT_DISAPPEAR, [glow.Sprite!], GlowSeconds) { Fade = (1, 0) },
        ];
        var highlight = glow.Object.Add<ZelBarHighlight>();
        highlight.barHighAnimator = clips;
        glow.Object.SetActive(false);
        return highlight;
    }

    private static ZelPortraitImage BuildPortrait(SceneObject bar)
    {
        var frame = Picture("Portrait", bar, "Pictures/Interface/portrait-frame");
        frame.Rect.Place(Theme.Left, new Vector2(PortraitX, 0), new Vector2(200));
        var avatar = Box("Avatar", frame.Object).Add<RawImage>();
        avatar.IsTouchTarget = false;
        avatar.Rect.Place(Theme.Centre, Vector2.Zero, new Vector2(152));
        var image = avatar.Object.Add<ZelPlayerImage>();
        image.mainImage = avatar;
        image.cpuSprite = Resources.Sprite("Pictures/Avatars/computer");
        image.bluePlayerSprite = Resources.Sprite("Pictures/Avatars/blue");
        image.redPlayerSprite = Resources.Sprite("Pictures/Avatars/red");
        var highlight = Picture("HighlightFrame", frame.Object, "Pictures/Interface/portrait-highlight").Object;
        highlight.Add<Appear>().From = 1;
        highlight.SetActive(false);
        var portrait = frame.Object.Add<ZelPortraitImage>();
        portrait.playerImage = image;
        portrait.highlightFrame = highlight;
        return portrait;
    }

    private static ZelPlayerPanel BuildPanel(ZelGameSceneController screen, SceneObject bar, string clockTag)
    {
        var panel = Box("Panel", bar).Add<ZelPlayerPanel>();
        var single = Box("Single", panel.Object).Add<ZelSingleMultiPlayerPanel>();
        var lines = BuildLines(single.Object);
        single.playerNameText = BuildText("Name", lines, Theme.ButtonSize);
        single.countryNameText = BuildText("Country", lines, Theme.SmallestSize);
        single.countryNameText.Color = Theme.QuietText;
        single.pawnIcon = BuildDisc(single.Object);
        panel.singleMultiPlayerPanel = single;

        var hotSeat = Box("HotSeat", panel.Object).Add<ZelHotSeatPlayerPanel>();
        hotSeat.playerNameText = BuildText("Name", BuildLines(hotSeat.Object), Theme.ButtonSize);
        panel.hotSeatPlayerPanel = hotSeat;
        panel.timeProgressBar = BuildClock(panel.Object, clockTag);
        panel.timeProgressBar.Object.Add<TakesRoom>(clock => (clock.Neighbour, clock.Height) = (lines, 52));

        // Their texts come from the match; the translator only makes them fit, each by itself: a long one doesn't shrink the opponent's.
        var texts = screen.translator!;
        foreach (var text in new[] { single.playerNameText, single.countryNameText })
            texts.AddLabelToTranslationTargets(text, -1 - texts.translationTargets.Count, default, sizeIgnore: false, dontCutTooLong: false, dontApplyTranslation: true);
        return panel;

        static SceneObject BuildLines(SceneObject parent)
        {
            var lines = Box("Lines", parent);
            lines.Rect!.Fill(TextX, 0, barSize.X - TextX - TextWidth, 0);
            lines.Add<ColumnLayout>().StretchAcross = true;
            return lines;
        }

        static Label BuildText(string name, SceneObject lines, int size)
        {
            var label = Label(name, lines, "", size, bold: size > Theme.BodySize);
            label.Rect.Place(Theme.Left, Vector2.Zero, new Vector2(TextWidth, size * 1.42f));
            label.Alignment = Theme.Left;
            return label;
        }
    }

    /// <summary>Where the opponent's name will be.</summary>
    private static SceneObject BuildWaitingText(ZelGameSceneController screen, SceneObject bar)
    {
        var text = Label("Waiting", bar, "").Translated(screen.translator!, LanguageKeyConstants.KeyName.LOADING_KEY);
        text.Color = Theme.QuietText;
        text.Alignment = Theme.Left;
        text.Rect.Place(Theme.Left, new Vector2(TextX + 300, 0), new Vector2(600, 60));
        // Mostly the opponent is there at once.
        text.Object.Add<Appear>(appear => (appear.Delay, appear.From) = (0.4f, 1));
        text.Object.SetActive(false);
        return text.Object;
    }

    /// <summary>The live score covers it while it is shown.</summary>
    private static ZelPawnIcon BuildDisc(SceneObject parent)
    {
        var disc = Box("Icon", parent).Add<Image>();
        disc.IsTouchTarget = false;
        disc.Rect.Place(Theme.Centre, new Vector2(ScoreX, 0), new Vector2(ScoreSize));
        var icon = disc.Object.Add<ZelPawnIcon>();
        icon.pawnIcon = disc;
        icon.pawnColor = QuilloZel.Pawns.PawnColor.WHITE_PAWN;
        (icon.whitePawnPlastic, icon.blackPawnPlastic) = Pair(PrefsValues.StoneSet.PLASTIC);
        (icon.whitePawnPebble, icon.blackPawnPebble) = Pair(PrefsValues.StoneSet.PEBBLE);
        (icon.whitePawnLegacy, icon.blackPawnLegacy) = Pair(PrefsValues.StoneSet.LEGACY);
        (icon.whitePawnIvory, icon.blackPawnIvory) = Pair(PrefsValues.StoneSet.IVORY);
        return icon;

        static (Sprite White, Sprite Black) Pair(PrefsValues.StoneSet stones)
        {
            var set = DiscSet.Own with { Stones = stones };
            return (set.Disc("white"), set.Disc("black"));
        }
    }

    private static ZelProgressBar BuildClock(SceneObject panel, string tag)
    {
        var empty = Picture("Clock", panel, "Pictures/Interface/time-bar");
        empty.Rect.Place(Theme.Left, new Vector2(TextX + TextWidth / 2, -66), new Vector2(TextWidth, 20));
        var clock = empty.Object.Add<ZelProgressBar>();
        var fill = Picture("Fill", empty.Object, "Pictures/Interface/time-bar-green");
        fill.Object.Tag = tag;
        clock.filledBar = fill.Object.Add<ZelFilledBar>();
        clock.filledBar.mainFilledBar = fill;
        clock.filledBar.greenSpriteBar = fill.Sprite;
        clock.filledBar.redSpriteBar = Resources.Sprite("Pictures/Interface/time-bar-red");
        return clock;
    }

    private static SceneObject BuildCounter(string name, SceneObject canvas, float y)
    {
        var counter = Box(name, canvas);
        PlaceOutwards(counter.Rect!, new Vector2(ScoreX, y), new Vector2(ScoreSize));
        return counter;
    }

    private static (SceneObject Counter, Label Text) BuildScore(string name, SceneObject counter, bool isWhite)
    {
        var disc = Box(name, counter).Add<Image>();
        disc.IsTouchTarget = false;
        // Every match has a scene of its own, so that the discs don't change while it is shown.
        disc.Sprite = DiscSet.Own.Disc(isWhite ? "plain-white" : "plain-black");
        disc.Rect.Fill(top: -BarGrowth / 2, bottom: BarGrowth / 2);
        var text = Label("Text", disc.Object, "", 60, bold: true);
        text.Color = isWhite ? Theme.OnAccent : Theme.Text;
        return (disc.Object, text);
    }
}
