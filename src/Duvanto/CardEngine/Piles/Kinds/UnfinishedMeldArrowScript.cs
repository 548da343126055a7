namespace CardEngine;

/// <summary>Stays on the mark of a meld that lacks a card: points down at it, or to the side where it has been scrolled away.</summary>
public class UnfinishedMeldArrowScript : Component
{
    public SceneObject? unfinishedMarkerObj;
    public SceneObject? arrowDownObj;
    public SceneObject? arrowLeftObj;
    public SceneObject? arrowRightObj;

    /// <summary>Its depth is not the mark's but <see cref="zPosToApply"/>.</summary>
    public bool applyZPos;

    public float zPosToApply;

    // Width and height of what is left of the mark's pile, added.
    private const float GoneAt = 0.3f;

    protected override void OnFrame()
    {
        var marker = unfinishedMarkerObj.OrNone() is { Active: true } there ? there : null;
        var chosen = marker is null ? null : ChooseFor(marker.Parent);
        foreach (var arrow in (ReadOnlySpan<SceneObject?>)[arrowDownObj, arrowLeftObj, arrowRightObj])
            arrow.OrNone()?.SetActive(arrow == chosen);
        if (marker is not null && chosen.Exists())
            Object.Position = applyZPos ? marker.Position with { Z = zPosToApply } : marker.Position;
    }

    private SceneObject? ChooseFor(SceneObject? pile) =>
        pile is null || pile.LocalScale.X + pile.LocalScale.Y > GoneAt ? arrowDownObj
        : pile.LocalPosition.X < 0 ? arrowLeftObj
        : arrowRightObj;
}
