using System.Numerics;

namespace Engine;

/// <summary>
/// A layer above all scenes, for what is not the game's. It is drawn last and in no capture, gets the pointer and the keys first, and
/// lives while the game is paused: its frame hooks go on, with <see cref="FrameTime.RealDelta"/>; routines and game time stand still.
/// It shows canvases only. No search finds its objects and no scene load touches them.
/// </summary>
public sealed class ScreenOverlay
{
    private readonly Scene scene = new("Overlay", -1) { IsLive = true, IsLoaded = true };
    private readonly PointerRouter router = new(isOverlay: true);
    private bool hasPointer;

    /// <summary>Everything in the layer stands below it.</summary>
    public SceneObject Root
    {
        get
        {
            if (!field.Exists())
            {
                field = new SceneObject("Overlay");
                field.MoveToTop(scene);
            }
            return field;
        }
    }

    /// <summary>The pointer as the layer sees it. What presses its widgets never reaches the game.</summary>
    public PointerInput Pointer { get; } = new();

    /// <summary>The keys, while the layer covers the game.</summary>
    public KeyInput Keys { get; } = new();

    /// <summary>Takes effect at the beginning of the next frame: the game ends this one as it began it.</summary>
    public OverlayCover Cover { get; set; }

    /// <summary>What the game feels now.</summary>
    public OverlayCover Felt { get; private set; }

    internal bool Holds(Component component) => component.Object.Scene == scene;

    /// <summary>Shares what the host has fed between the game and the layer: a press decides, and what follows until it ends goes the same way.</summary>
    /// <param name="game">Also what the host feeds.</param>
    /// <param name="gameKeys">Likewise.</param>
    internal void ShareInput(PointerInput game, KeyInput gameKeys)
    {
        // While the game stands still its pointer does so too, perhaps in the middle of a press.
        var gameRuns = !World.Current.IsPaused;
        if (gameRuns)
            game.Begin();
        Pointer.Begin();
        // One press or release a frame, so that no short click is lost.
        while (!(gameRuns && (game.WentDown || game.WentUp) || Pointer.WentDown || Pointer.WentUp) && game.TryTakeFed(out var change))
        {
            var isMine = IsMine(change.Position, game);
            if (isMine != hasPointer)
                (hasPointer ? Pointer : game).Leave();
            hasPointer = isMine;
            (isMine ? Pointer : game).Apply(change);
        }
        Pointer.End();
        if (Felt != OverlayCover.Nothing)
            gameKeys.HandTo(Keys);
        Keys.Advance();
        if (!gameRuns)
            return;
        game.End();
        gameKeys.Advance();
    }

    internal void TakeCover()
    {
        if (Felt == Cover)
            return;
        Felt = Cover;
        // A press that the game has begun ends here, so that it clicks nothing and sticks nowhere.
        if (Felt != OverlayCover.Nothing && !hasPointer)
        {
            World.Current.Pointer.Leave();
            hasPointer = true;
        }
        World.Current.SettleAttention();
    }

    internal void Route()
    {
        router.Route(Pointer);
        TextInput.Feed(Pointer, Keys, isOverlay: true);
    }

    internal void RemoveAll() => SceneList.Empty(scene);

    private bool IsMine(Vector2 position, PointerInput game)
    {
        if (Felt != OverlayCover.Nothing)
            return true;
        if (hasPointer ? Pointer.IsHeld : game.IsHeld)
            return hasPointer;
        return router.TargetAt(position) is not null;
    }
}
