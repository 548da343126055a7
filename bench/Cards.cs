using System.Numerics;
using static CardEngine.CardGraphicsInterfaceScript;

namespace Bench;

/// <summary>A whole pack flies from its stack to four hands, turning over, and back again, drawn at 540×960 without a graphics card.</summary>
internal static class Cards
{
    private const int Pack = 52;
    private const int Rounds = 3;

    private static readonly string[] suits = ["club", "diamond", "heart", "spade"];
    private static readonly string[] values = ["ace", "2", "3", "4", "5", "6", "7", "8", "9", "10", "jack", "queen", "king"];

    public static void Run()
    {
        using var world = new World(new WorldOptions { Seed = 1, AssetsFolder = Environment.GetEnvironmentVariable("ASSETS") });
        using var log = new FrameLog(pace: 4);
        Scenes.Define("Cards", _ => Build());
        for (var load = Scenes.LoadBeside("Cards"); !load.IsDone;)
            world.Step();
        var bridge = CardGraphicsInterfaceScript.Instance!;
        List<CardContainerScript> piles = [.. world.FindAll<Place>().OrderBy(pile => pile.index)];
        Show("first", UpdateType.GAME_START, _ => 0);
        for (var i = 0; i < Rounds; i++)
        {
            var part = i == 0 ? "first " : "";
            Show($"{part}deal", UpdateType.MOVE, card => 1 + card % 4);
            Show($"{part}back", UpdateType.MOVE, _ => 0);
        }
        log.Report(longest: 3);

        void Show(string part, UpdateType type, Func<int, int> pileOf)
        {
            log.Part = part;
            bridge.InsideUpdateGraphics(
                [.. Enumerable.Range(0, Pack).Select(card => new SimpleCardStruct { index = card, containerIndex = pileOf(card), frontSpriteIndex = card })],
                piles, null, type, 1);
            while (bridge.isBusyTimer > 0)
                log.Step();
            log.Part = $"{part}, at rest";
            for (var i = 0; i < 60; i++)
                log.Step();
        }
    }

    /// <summary>A fan; without a width a stack.</summary>
    private sealed class Place : CardContainerScript
    {
        public float Width { get; set; }

        public override Vector3 CalcCardLocalPos(int cardNr, bool includeExtraOffset) =>
            Width == 0 ? new Vector3(cardNr / 4 * 0.01f, 0, -0.01f * cardNr) : new Vector3(Share(cardNr) * Width, 0, -0.1f * cardNr);

        public override Quaternion CalcCardLocalRotation(int cardNr) => Width == 0 ? Rotation.None : Rotation.AboutZ(-30 * Share(cardNr));

        private float Share(int card) => (card + 0.5f) / Math.Max(1, myCards.Count) - 0.5f;
    }

    private static void Build()
    {
        new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -50) }.Add<Camera>();
        new SceneObject("Moving").Add<MoveAnimationManagerScript>();
        new SceneObject("Ground") { LocalPosition = new Vector3(0, 0, 10) }.Add<SpriteRenderer>(ground => ground.Sprite = Resources.Sprite("Pictures/Backgrounds/green"));
        var template = new SceneObject("Card", new SceneObject("Templates", active: false));
        template.Add<SpriteRenderer>(it => it.FixedSize = new Vector2(1, 1.35f));
        template.Add<MoveAnimationScript>();
        var shadow = new SceneObject("Shadow", template).Add<SpriteRenderer>();
        (shadow.Sprite, shadow.FixedSize, shadow.IsDispensable) = (Resources.Sprite("Pictures/Cards/shadow"), new Vector2(1, 1.35f) * 1.25f, true);
        template.Add<CardScript>(card => (card.shadowRenderer, card.useShadow, card.updateShadowDuringAnimation) = (shadow, true, true));
        new SceneObject("Table").Add<CardGraphicsControllerScript>(table =>
        {
            table.cardTemplate = template;
            table.cardSprites = [new([.. suits.SelectMany(_ => values, (suit, value) => Resources.Sprite($"Pictures/Cards/ivory/{suit}-{value}")!)])];
            table.cardBackSprites = [new([Resources.Sprite("Pictures/Cards/ivory/back-blue")!])];
            (table.cardsGeneralMidPos, table.cardDefaultHeight) = (new Vector3(0, 0, -20), 1);
        });
        new SceneObject("Bridge").Add<CardGraphicsInterfaceScript>(bridge => bridge.showBaseDebugLogs = false);
        NewPlace(0, new Vector3(0, 1.8f, 0), 2.3f, 0, 0);
        NewPlace(1, new Vector3(0, -6.8f, 0), 2.3f, 3.2f, 0);
        NewPlace(2, new Vector3(-5.3f, 1, 0), 1.5f, 2.4f, -90);
        NewPlace(3, new Vector3(0, 8.3f, 0), 1.5f, 2.4f, 180);
        NewPlace(4, new Vector3(5.3f, 1, 0), 1.5f, 2.4f, 90);
    }

    private static void NewPlace(int index, Vector3 position, float cardWidth, float width, float turn)
    {
        var it = new SceneObject($"Pile {index}") { LocalPosition = position, LocalScale = new Vector3(cardWidth, cardWidth, 1), LocalRotation = Rotation.AboutZ(turn) };
        it.Add<Place>(pile => (pile.index, pile.Width, pile.cardsHidden) = (index, width, index != 1));
    }
}
