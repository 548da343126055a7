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

    /// <summary>For the lowest card of a pile; each one above has the next layer.</summary>
    private const int LandingLayer = 4;

    private const int HeldLayer = 1000;

    /// <summary>As high cards lie that cast a shadow. In a stack they don't: its edges would turn black.</summary>
    public const float RestingHeight = 0.1f;

    public const float CardHeight = 1.35f;

    private const float CounterSize = 0.96f;

    private readonly float thickness;

    private static readonly Vector2 cardSize = new(1, CardHeight);

    /// <param name="isInDepth">It lies flat, for a camera that looks down at it from the front.</param>
    public CardTable(SceneObject root, bool isInDepth = false)
    {
        Root = root;
        // Thinner, a card that lies a little farther up would be drawn below the one that it lies on.
        thickness = isInDepth ? 0.5f : 1;
        var moving = new SceneObject("Moving", root);
        new SceneObject("MovingCards").Add<MoveAnimationManagerScript>().parentForMovingObjs = moving;
        Controller = new SceneObject("CardTable").Add<CardGraphicsControllerScript>();
        Controller.cardTemplate = BuildCard(new SceneObject("Templates", root, active: false));
        // Cards fly above all piles, and dragged ones above those.
        if (isInDepth)
            LayFlat();
        else
            (Controller.cardsGeneralMidPos, Controller.cardDefaultZ) = (new Vector3(0, 0, -7), -8);
        Controller.cardDealMidPos = Controller.cardsGeneralMidPos;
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

    /// <summary>Looks down at the table from the player's side, and sees it as wide on every screen.</summary>
    public static Camera CameraInDepth()
    {
        const float pitch = 60;
        const float distance = 20.5f;
        var camera = FlatCamera();
        camera.Orthographic = false;
        camera.Object.Add<FitsScreen>().Fit = aspect => camera.FieldOfView = 2 * MathF.Atan(Math.Max(0.466f, 0.262f / aspect)) * 180 / MathF.PI;
        camera.Object.LocalRotation = Rotation.AboutX(pitch);
        camera.Object.LocalPosition = -Rotation.Turn(camera.Object.LocalRotation, Vector3.UnitZ) * distance;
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

    /// <summary>Lets the finger take chosen cards of a pile along, if the game allows it. Somewhere there must be a drag pile.</summary>
    /// <param name="reach">Half the size of the area that the finger leaves before, in widths of a card. Within it a sweep chooses cards.</param>
    public void LetDrag(CardContainerScript pile, Vector2 reach)
    {
        var scale = pile.Object.LocalScale;
        pile.contentCanBeDragged = true;
        // Away from the player is up on a table seen from above, and deep on one seen in depth.
        pile.selectionSweepDist = new Vector3(reach, reach.Y * scale.Y / scale.Z);
        TellCardsFromPile(pile);
    }

    /// <summary>Lets a pile take cards: the game hears of clicks and drops there, and before a drop it may show what that would do.</summary>
    /// <param name="area">Where the pile is touched beside its cards, in widths of a card.</param>
    public void LetDrop(CardContainerScript pile, Vector2 area)
    {
        // Below its cards, or the finger would not find the lowest one.
        pile.Object.Add<BoxCollider>(box => (box.Size, box.Center) = (new Vector3(area, 0), new Vector3(0, 0, 0.02f)));
        pile.selectableAsGroup = pile.onSelectionCallback = pile.onSwipeAskLogicForSnap = pile.onChildSwipeAskLogicForSnap = true;
        TellCardsFromPile(pile);
    }

    /// <summary>Makes the pile that is below the finger while it drags.</summary>
    public DragPileControllerScript DragPile(float cardWidth)
    {
        var pile = Pile<DragPileControllerScript>("Dragged", Vector2.Zero, cardWidth);
        // Each card shows its corner.
        (pile.cardsGroupNr, pile.cardsGroupDiff, pile.cardsGroupScaleMultiplier) = (1, new Vector2(0.3f, 0), 0);
        pile.cardsZDiff = -0.05f;
        pile.Object.SetActive(false);
        Controller.sweepSelectionContainer = pile;
        Controller.Object.Add<HeldCards>();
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

    /// <summary>Where cards are both taken and dropped, a card is chosen when the finger comes, and its pile hears of it when the finger leaves.</summary>
    private void TellCardsFromPile(CardContainerScript pile)
    {
        if (pile is not { contentCanBeDragged: true, onSelectionCallback: true })
            return;
        (pile.selectableAsGroup, pile.sendToLogicWhenChildClicked) = (false, true);
        Controller.applyActionsOnRelease = Controller.cardTemplate!.Get<CardScript>()!.forceActionOnTouch = true;
    }

    private void LayFlat()
    {
        Root.LocalRotation = Rotation.AboutX(90);
        (Controller.isIn3D, Controller.cardDefaultZ) = (true, 3);
        (Controller.cardsGeneralMidPosApplyY, Controller.cardsGeneralMidPosApplyZ) = (true, false);
        Controller.cardsGeneralMidPos = new Vector3(0, 3, 0);
        // A shadow falls towards the player, and would be drawn above its card if it weren't as deep.
        Controller.cardTemplate!.Get<CardScript>()!.shadowLocalPosMultiplier.Z = 0.3f;
        // The finger touches the table also beside all piles. Cards that are held up at an angle reach below it.
        new SceneObject("Ground", Root) { LocalPosition = new Vector3(0, 0, 1) }.Add<BoxCollider>().Size = new Vector3(100, 100, 0);
    }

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

    /// <summary>
    /// Lets what the finger holds be seen above all else, also above the piles' numbers. Let go, it stays above the other cards until it lands.
    /// </summary>
    private sealed class HeldCards : Component
    {
        protected override void OnFrame()
        {
            var table = Get<CardGraphicsControllerScript>()!;
            foreach (var item in table.cardsList)
            {
                if (item.OrNone() is not { Image: { } image } card || card.GetAnimScript() is not { } anim)
                    continue;
                var isHeld = card.isDragged && anim.GetLastFrame().targetObj == table.sweepSelectionContainer!.Object;
                var isLanding = image.SortingLayer != CardLayer && anim.animType != MoveAnimationScript.AnimationType.NONE;
                // Those that land together come by the same height, and so their pile has to say which one is on top.
                var layer = isHeld ? HeldLayer : isLanding ? LandingLayer + (card.myOwner.OrNone()?.myCards.IndexOf(card) ?? 0) : CardLayer;
                if (layer == CardLayer && image.SortingLayer == CardLayer)
                    continue;
                // With all that lies on it. Its shadow stays below the other cards.
                foreach (var part in card.Object.GetAllBelow<Renderer>(inactiveToo: true))
                {
                    if (part != card.shadowRenderer)
                        part.SortingLayer = layer;
                }
            }
        }
    }
}
