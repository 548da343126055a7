using System.Numerics;

namespace Duvanto;

/// <summary>
/// Makes a card table: the board, piles of cards and what marks them, as sprites below one object. Turned flat, it is a table seen in depth.
/// </summary>
public sealed class CardTable
{
    public const int GroundLayer = 1;
    public const int CardLayer = 2;
    public const int SignLayer = 3;

    /// <summary>As high cards lie that cast a shadow. In a stack they don't: its edges would turn black.</summary>
    public const float RestingHeight = 0.1f;

    public const float CardHeight = 1.35f;

    private const float CounterSize = 0.96f;

    private readonly float thickness;

    private static readonly Vector2 cardSize = new(1, CardHeight);

    /// <param name="thickness">Of the cards: how far apart they lie on each other.</param>
    public CardTable(SceneObject root, float thickness = 1)
    {
        (Root, this.thickness) = (root, thickness);
        var moving = new SceneObject("Moving", root);
        new SceneObject("MovingCards").Add<MoveAnimationManagerScript>().parentForMovingObjs = moving;
        Controller = new SceneObject("CardTable").Add<CardGraphicsControllerScript>();
        Controller.cardTemplate = BuildCard(new SceneObject("Templates", root, active: false));
        Controller.showBaseDebugLogs = false;
        // A pile with cards shows its first counter, an empty one none.
        Controller.defaultCounterDisplay = 1;
        Controller.defaultCardAnimTime = 0.75f;
    }

    public SceneObject Root { get; }

    public CardGraphicsControllerScript Controller { get; }

    /// <summary>Buttons: upright and above the cards in both views.</summary>
    public SceneObject Signs { get; } = Make.Canvas("Signs");

    public static Camera FlatCamera()
    {
        var camera = new SceneObject("MainCamera") { LocalPosition = new Vector3(0, 0, -10) }.Add<Camera>();
        camera.Object.Add<Surroundings>();
        return camera;
    }

    /// <summary>Lets a table seen from above be as wide on every screen: a tall one shows more above and below.</summary>
    /// <param name="place">Gets half the height that is seen, and places what stands at its ends.</param>
    public static void FitFlat(Camera camera, Action<float> place) => camera.Object.Add<FitsScreen>().Fit = aspect =>
    {
        camera.HalfHeight = Math.Max(9.6f, 5.4f / aspect);
        place(camera.HalfHeight);
    };

    public static SceneObject Ground()
    {
        var ground = Make.Canvas("Ground");
        ground.Get<Canvas>()!.SortingLayer = 0;
        Make.Background(ground);
        return ground;
    }

    /// <summary>The round board, with a light on the side of the player to move.</summary>
    /// <param name="player">Who that is: 0 sits in front, the next one to the left; negative for nobody.</param>
    public void Board(Vector2 place, Func<int> player)
    {
        var it = new SceneObject("Board", Root) { LocalPosition = new Vector3(place, 0) };
        Sprite("Picture", it, null, new Vector2(9), 0, GroundLayer, 1).Object.Add<SkinBaseObjScript>().imageIdentifier = "cardBoard";
        Sprite("Turn", it, "turn", new Vector2(8.4f), 0, GroundLayer, 2).Object.Add<TurnLight>().Player = player;
    }

    /// <summary>A pile whose cards are so wide. What lies on it is placed in widths of a card.</summary>
    public T Pile<T>(string name, Vector2 place, float cardWidth, float turn = 0) where T : CardContainerScript, new()
    {
        var it = new SceneObject(name, Root)
        {
            LocalPosition = new Vector3(place, 0),
            LocalRotation = Rotation.AboutZ(turn),
            LocalScale = new Vector3(cardWidth, cardWidth, thickness),
        };
        return it.Add<T>();
    }

    /// <summary>Played cards, or the stock.</summary>
    public T Stack<T>(string name, Vector2 place, float cardWidth) where T : GrowingStackScript, new()
    {
        var pile = Pile<T>(name, place, cardWidth);
        (pile.cardsSmallGroupNr, pile.cardsBigGroupNr) = (1, 1);
        pile.cardsSmallGroupDiff = pile.cardsBigGroupDiff = new Vector2(0.006f, 0.009f);
        pile.cardsSmallGroupScaleMultiplier = pile.cardsBigGroupScaleMultiplier = 0;
        (pile.nrOfCardsForSmallPile, pile.nrOfCardsForBigPile) = (8, 24);
        pile.cardsBigGroupDiff /= 2;
        // Towards the camera.
        pile.cardsSmallZDiff = pile.cardsBigZDiff = -0.05f;
        Count(pile, new Vector2(0.52f, 0.66f));
        return pile;
    }

    /// <summary>A disc with the number of a pile's cards, upright for the player.</summary>
    public void Count(CardContainerScript pile, Vector2 place)
    {
        var it = new SceneObject("Counter", pile.Object);
        var size = CounterSize / pile.Object.LocalScale.X;
        var upright = new SceneObject("Upright", it) { LocalRotation = Quaternion.Conjugate(pile.Object.LocalRotation) };
        Show(upright, Resources.Sprite("Pictures/Discs/duvanto1/plain-black"), new Vector2(size), SignLayer, 0);
        var number = new SceneObject("Number", upright) { LocalPosition = new Vector3(0, 0, -0.01f) }.Add<TextRenderer>();
        (number.Size, number.Style, number.SortingLayer, number.Reach) = (size * 0.42f, FontStyle.Bold, SignLayer, Reach.Window);
        pile.myCounters = [new CounterInfo { baseObj = it, counter = number }];
        pile.counterOffset = new Vector3(place, 0);
    }

    public static SpriteRenderer Sprite(string name, SceneObject parent, string? picture, Vector2 size, float depth, int layer, int order = 0) =>
        Show(
            new SceneObject(name, parent) { LocalPosition = new Vector3(0, 0, depth) },
            picture is null ? null : Resources.Sprite($"Pictures/Cards/{picture}"), size, layer, order);

    private static SceneObject BuildCard(SceneObject parent)
    {
        var it = new SceneObject("Card", parent);
        Show(it, null, cardSize, CardLayer, 0);
        it.Add<BoxCollider>().Size = new Vector3(cardSize, 0);
        it.Add<MoveAnimationScript>();
        var shadow = Sprite("Shadow", it, "shadow", cardSize * 1.25f, 0.04f, CardLayer);
        shadow.IsDispensable = true;
        var chosen = Sprite("Chosen", it, "selected", cardSize, 0.02f, CardLayer);
        chosen.Object.LocalScale = new Vector3(1.14f, 1.1f, 1);
        chosen.Object.SetActive(false);
        it.Add<CardScript>(card =>
        {
            (card.shadowRenderer, card.useShadow, card.updateShadowDuringAnimation) = (shadow, true, true);
            (card.shadowLocalOffset, card.shadowGlobalPosMultiplier) = (new Vector3(0, -0.01f, 0.04f), Vector3.Zero);
            card.shadowLocalPosMultiplier = new Vector3(0.03f, -0.08f, 0);
            (card.selectionObj, card.selectionRenderer) = (chosen.Object, chosen);
            card.selectionSpriteSizeControl = SpriteSizeControlType.FROM_VAR_INTERFACE;
            card.onSelectionSelect = card.selectableWithSwipe = true;
        });
        return it;
    }

    private static SpriteRenderer Show(SceneObject it, Sprite? sprite, Vector2 size, int layer, int order) => it.Add<SpriteRenderer>(picture =>
    {
        (picture.Sprite, picture.FixedSize) = (sprite, size);
        // The hands at the sides are whole where a wide window shows them.
        (picture.SortingLayer, picture.SortingOrder, picture.Reach) = (layer, order, Reach.Window);
    });
}
