using System.Numerics;

namespace Duvanto;

/// <summary>The card game's table, seen from above or in depth: a round board for the stock and the played cards, and four hands around it.</summary>
public static partial class CardTableScene
{
    private const float BoardY = 1.1f;
    private const float CardWidth = 2.3f;

    public static void BuildFlat(Scene scene)
    {
        var camera = CardTable.FlatCamera();
        CardTable.Ground();
        var table = new CardTable(new SceneObject("Table"));
        var hand = BuildOwnHand(table, 0, CardWidth);
        var others = BuildOthers(table, 0);
        CardTable.FitFlat(camera, halfHeight =>
        {
            hand.Object.LocalPosition = new Vector3(0, -halfHeight + 2.75f, 0);
            others[1].Object.LocalPosition = new Vector3(0, halfHeight - 1.3f, 0);
        });
        BuildGame(table, [hand, .. others], isFlat: true);
    }

    public static void BuildInDepth(Scene scene)
    {
        CardTable.CameraInDepth();
        var table = new CardTable(new SceneObject("Table"), isInDepth: true);
        CardTable.Ground();
        var hand = BuildOwnHand(table, -6.9f, 1.88f);
        // Held up a little towards the one who reads it, and thin: else the last cards look larger than the first.
        hand.Object.LocalRotation = Rotation.AboutX(-30);
        hand.Object.LocalScale = hand.Object.LocalScale with { Z = 0.2f };
        var others = BuildOthers(table, 9);
        // Thin as well, or full ones would lean over. For that the one that arches towards the viewer lies straight.
        foreach (var other in others)
            other.Object.LocalScale = other.Object.LocalScale with { Z = 0.1f };
        others[1].cardYDiff = 0;
        BuildGame(table, [hand, .. others], isFlat: false);
    }

    private static HandControllerScript BuildOwnHand(CardTable table, float y, float cardWidth)
    {
        var hand = BuildHand(table, "Hand", new Vector2(0, y), cardWidth, 0, 3.16f);
        (hand.cardMaxDiffWidth, hand.maxRotation) = (0.6f, 16);
        hand.cardsInOrder = true;
        (hand.useSelectionExtraOffset, hand.selectionExtraOffset) = (true, new Vector3(0, 0.2f, 0));
        return hand;
    }

    private static HandControllerScript[] BuildOthers(CardTable table, float topY)
    {
        return [Build("Left", new Vector2(-5.3f, BoardY), -90), Build("Top", new Vector2(0, topY), 180), Build("Right", new Vector2(5.3f, BoardY), 90)];

        HandControllerScript Build(string name, Vector2 place, float turn)
        {
            var hand = BuildHand(table, name, place, 1.5f, turn, 2.4f);
            (hand.cardMaxDiffWidth, hand.cardsHidden) = (0.4f, true);
            // Nobody chooses single cards there.
            hand.selectableAsGroup = true;
            table.Count(hand, new Vector2(0, 0.4f));
            return hand;
        }
    }

    private static HandControllerScript BuildHand(CardTable table, string name, Vector2 place, float cardWidth, float turn, float space)
    {
        var hand = table.Pile<HandControllerScript>(name, place, cardWidth, turn);
        (hand.cardSpaceWidth, hand.cardVisibleWidth) = (space, 4);
        (hand.cardDefHeight, hand.cardYDiff, hand.cardYDiffPerCard) = (CardTable.CardHeight, 0.2f, 0);
        hand.onTouchShowName = false;
        hand.generalHeightForCardsInThis = CardTable.RestingHeight;
        return hand;
    }

    private static void BuildGame(CardTable table, List<CardContainerScript> hands, bool isFlat)
    {
        // Sideways the finger chooses cards; upwards it takes them along.
        table.LetDrag(hands[0], new Vector2(9, 0.9f));
        CardDecks.Build();
        new SceneObject("Settings").Add<SampleGraphicVarInterfaceScript>();
        BuildSounds();
        var stock = table.Stack<DeckControllerScript>("Stock", new Vector2(0, BoardY), CardWidth);
        (stock.cardsHidden, stock.hasShuffleMethod) = (true, true);
        var played = table.Stack<DiscardControllerScript>("Discard", new Vector2(0, BoardY + 0.75f), CardWidth);
        table.LetDrop(played, new Vector2(2, 1.8f));
        (played.ignoreUpdateForcedCardOrder, played.supportWildCards) = (false, false);

        var bridge = new SceneObject("Bridge").Add<SampleGraphicInterfaceScript>();
        (bridge.deckScript, bridge.discardScript, bridge.handScripts, bridge.selectionContainer) = (stock, played, hands, table.DragPile(CardWidth));
        bridge.showBaseDebugLogs = false;
        var game = new SceneObject("Game").Add<SampleGameLogicScript>();
        table.Board(new Vector2(0, BoardY), () => game.currGameState.currentPlayer);
        BuildButtons(table, game, isFlat);
    }

    private static void BuildSounds()
    {
        var it = new SceneObject("CardSounds");
        it.Add<CardSoundsControllerScript>(sounds =>
        {
            sounds.audioSources = [.. Enumerable.Range(0, 6).Select(_ => it.Add<SoundSource>())];
            sounds.masterVolumeMultiplier = PrefsManager.Instance.Sound == PrefsValues.YesNoValue.YES ? 1 : 0;
            sounds.cardSelectionClip = sounds.cardDragSelectionClip = sounds.dragStartClip = Resources.Sound("Sounds/cardTouch");
            sounds.singleCardMoveStartClip = Resources.Sound("Sounds/cardMove");
            sounds.cardMoveEndClip = Resources.Sound("Sounds/cardLand");
            sounds.singleCardMoveStartSettings.randomizePitch = sounds.cardMoveEndSettings.randomizePitch = true;
            sounds.mySoundProcessor = it.Add<SampleSoundProcessScript>(processor => processor.deckIndex = 0);
        });
    }
}
