using System.Numerics;

namespace Duvanto;

/// <summary>
/// The piles that the card game leaves out, to be looked at: melds that break into rows, melds in a line that is scrolled, and a full hand
/// with its player's name.
/// </summary>
public static class CardPilesScene
{
    public const string Name = "CardPiles";

    /// <summary>Cards by their places among the faces: suits of thirteen, from the ace on.</summary>
    private static readonly int[][] rows =
        [[2, 15, 28], [43, 44, 45, 46], [8, 34, 47], [38, 12, 51, 25], [30, 31, 32], [13, 14, 15, 16, 17, 18, 19], [11, 37, 50]];

    private static readonly int[][] line = [[6, 45, 32], [3, 4, 5, 6], [49, 36], [20, 33, 46], [1, 27, 40], [0, 26, 39], [9, 22, 35]];

    private static readonly int[] held = [1, 5, 9, 10, 20, 22, 24, 29, 35, 26, 40, 48, 51];

    public static void Build(Scene scene)
    {
        var camera = CardTable.FlatCamera();
        var ground = CardTable.Ground();
        CardDecks.Build();
        new SceneObject("Settings").Add<SampleGraphicVarInterfaceScript>();
        var table = new CardTable(new SceneObject("Table"));
        table.Controller.defaultScrollableMelds = true;
        new SceneObject("Bridge").Add<CardGraphicsInterfaceScript>().showBaseDebugLogs = false;

        var inRows = BuildField(table, ground, "Rows", 9.2f, 6.4f, 1.1f, rows, TouchReactionType.PARENT_ON_SWEEP_MOVE_Y);
        (inRows.multipleRows, inRows.rowsMaxDiff, inRows.containersMaxDiffWidth, inRows.containerWidthToReserve) = (true, 2.75f, 0.5f, 1);
        var inLine = BuildField(table, ground, "Line", 2.6f, 4.4f, 1.35f, line, TouchReactionType.PARENT_ON_SWEEP_MOVE_X);
        inLine.containersMaxDiffWidth = 1.4f;
        (inLine.leftArrowObj, inLine.rightArrowObj) = (BuildSign(inLine.Object, "back"), BuildSign(inLine.Object, "next"));
        (inLine.arrowObjsOffset, inLine.arrowShowBorder) = (0, 0.2f);

        var hand = table.Pile<HandControllerScript>("Hand", Vector2.Zero, 2.1f);
        CardTable.FitFlat(camera, halfHeight => hand.Object.LocalPosition = new Vector3(0, -halfHeight + 3.7f, 0));
        (hand.cardSpaceWidth, hand.cardVisibleWidth, hand.cardMaxDiffWidth) = (3.5f, 4, 0.6f);
        (hand.cardDefHeight, hand.cardYDiff, hand.cardYDiffPerCard, hand.maxRotation) = (CardTable.CardHeight, 0.2f, 0, 16);
        (hand.cardsInOrder, hand.generalHeightForCardsInThis) = (true, CardTable.RestingHeight);
        (hand.useSelectionExtraOffset, hand.selectionExtraOffset) = (true, new Vector3(0, 0.2f, 0));
        hand.hasOnTouchReaction = hand.stealTouchReactionFromChildren = true;
        BuildName(hand);

        var showcase = new SceneObject("Showcase").Add<CardPilesShowcase>();
        (showcase.Fields, showcase.Hand) = ([inRows, inLine], hand);
        showcase.Unfinished = BuildUnfinished(table, inLine);
        showcase.Cards = [.. rows, .. line, held];
        BuildButtons(table.Signs, showcase);
    }

    /// <summary>Melds hang down from the upper edge, in a panel of that height.</summary>
    /// <param name="swipe">How it is scrolled by a finger on a meld.</param>
    private static MeldFieldScript BuildField(
        CardTable table, SceneObject ground, string name, float top, float height, float cardWidth, int[][] melds, TouchReactionType swipe)
    {
        const float width = 10;
        const float margin = 0.25f;
        Make.Skinned(name, ground, "panel").Rect.Place(Theme.Centre, new Vector2(0, top - height / 2) * 100, new Vector2(width, height) * 100);
        var place = new Vector2(0, top - margin - CardTable.CardHeight / 2 * cardWidth);
        var field = table.Pile<MeldFieldScript>(name, place, cardWidth);
        field.baseSize = Vector3.One;
        field.containersSpaceWidth = (width - 2 * margin) / cardWidth;
        field.containersSpaceHeight = (height - 2 * margin) / cardWidth;
        field.containersExpectedSize = new Vector3(1, 2.7f, 0);
        field.containerZMultiplier = -0.4f;
        foreach (var _ in melds)
        {
            var it = new SceneObject("Meld", field.Object);
            it.Add<MoveAnimationScript>();
            var meld = it.Add<MeldControllerScript>();
            (meld.cardYMultiplier, meld.cardYMultiplierRolldown, meld.cardZMultiplier) = (-0.45f, -0.06f, -0.05f);
            meld.cardScaleMultiplier = meld.cardScaleMultiplierRolldown = 0;
            (meld.onNewCardInformOwner, meld.generalHeightForCardsInThis) = (true, CardTable.RestingHeight);
            (meld.selectableAsGroup, meld.distinguishLongClick, meld.longClickAction) = (true, true, swipe);
            meld.SetMyOwner(field, isPreview: false);
            field.myCards.Add(meld);
        }
        return field;
    }

    /// <summary>A golden arrow at the meld that lacks a card, wherever it is scrolled.</summary>
    private static SceneObject BuildUnfinished(CardTable table, MeldFieldScript field)
    {
        var meld = field.myCards.Find(it => line[field.myCards.IndexOf(it)].Length < CardPilesShowcase.SmallestMeld)!;
        var marker = new SceneObject("Lacks", meld.Object) { LocalPosition = new Vector3(0, -1.5f, 0) };
        var arrow = new SceneObject("Arrow", table.Root).Add<UnfinishedMeldArrowScript>();
        arrow.unfinishedMarkerObj = marker;
        (arrow.arrowDownObj, arrow.arrowLeftObj, arrow.arrowRightObj) = (Build("up", 0), Build("back", -1), Build("next", 1));
        return marker;

        // Beside the melds that lie at the field's end.
        SceneObject Build(string icon, int side)
        {
            var sign = BuildSign(arrow.Object, icon);
            (sign.LocalPosition, sign.Get<SpriteRenderer>()!.Color) = (new Vector3(0.85f * side, 0, 0), Theme.Accent);
            return sign;
        }
    }

    private static SceneObject BuildSign(SceneObject parent, string icon)
    {
        var sign = CardTable.Sprite(icon, parent, null, new Vector2(0.5f), -1, CardTable.SignLayer);
        sign.Sprite = Resources.Sprite("Pictures/Icons/" + icon);
        sign.Object.LocalPosition = new Vector3(0, -1.9f, -1);
        return sign.Object;
    }

    /// <summary>It slides out of the portrait.</summary>
    private static void BuildName(HandControllerScript hand)
    {
        var it = new SceneObject("NameBar", hand.Object) { LocalPosition = new Vector3(0, 1.2f, 0) };
        (hand.animParentObj, hand.barLongHideScale) = (it, new Vector3(0, 1, 1));
        hand.barLongAnimScript = Part("Bar", "Pictures/Interface/counter", new Vector2(1.7f, 0.42f), 0);
        hand.iconAnimScript = Part("Portrait", "Pictures/Discs/duvanto1/plain-black", new Vector2(0.5f), 2);
        var person = CardTable.Sprite("Person", hand.iconAnimScript.Object, null, new Vector2(0.3f), 0, CardTable.SignLayer, 3);
        person.Sprite = Resources.Sprite("Pictures/Icons/person");
        (hand.iconShowPos, hand.iconHidePos) = (new Vector3(-0.7f, 0, 0), Vector3.Zero);
        var text = new SceneObject("Text", it).Add<TextRenderer>();
        (text.Text, text.Size, text.Style) = ("Ada", 0.2f, FontStyle.Bold);
        (text.SortingLayer, text.SortingOrder) = (CardTable.SignLayer, 1);
        hand.nameObj = text.Object;

        MoveAnimationScript Part(string name, string picture, Vector2 size, int order)
        {
            var part = CardTable.Sprite(name, it, null, size, 0, CardTable.SignLayer, order);
            part.Sprite = Resources.Sprite(picture);
            return part.Object.Add<MoveAnimationScript>();
        }
    }

    private static void BuildButtons(SceneObject canvas, CardPilesShowcase showcase)
    {
        var row = Make.Box("Buttons", canvas);
        row.Rect!.Place(Theme.Bottom, new Vector2(0, 110), new Vector2(PageFrame.Width, 140));
        var layout = row.Add<RowLayout>();
        (layout.Spacing, layout.Lengths, layout.StretchAcross) = (12, ChildLength.Shared, true);
        Make.ToolButton("Play", row, "up", "Play", "primaryButton").Clicked.Bind(showcase.Play);
        Make.ToolButton("Take", row, "take", "Take").Clicked.Bind(showcase.Take);
        Make.ToolButton("Scroll", row, "next", "Scroll").Clicked.Bind(showcase.Scroll);
        Make.ToolButton("Choose", row, "check", "Choose").Clicked.Bind(showcase.Choose);
        Make.ToolButton("Name", row, "person", "Name").Clicked.Bind(showcase.ShowName);
    }
}
