namespace Duvanto;

/// <summary>
/// Lays the game's screens out: <c>assets/Layouts/screen.json</c> says where the banner goes and what it takes of ordinary and of long
/// screens. Everything else stands where its builder puts it.
/// </summary>
public static class ScreenLayout
{
    extension(Make)
    {
        /// <summary>A screen's canvas with its layout.</summary>
        public static SceneObject Screen(string name) => Make.Canvas(name, Make.Content()).LaidOut();

        /// <summary>
        /// An empty area along its parent's lower edge that reaches as high as the banner. What must stay clear of the banner stands on its
        /// upper edge, or, in a column, before it.
        /// </summary>
        public static SceneObject Foot(SceneObject parent)
        {
            var it = Make.Box("Foot", parent);
            it.Rect!.AnchorMax = new(1, 0);
            it.Rect.Pivot = Theme.Bottom;
            it.Add<ParamApplierScript>(foot => foot.rTransformsForHeightList = [it]);
            it.GetAbove<DuvantoOrientationScript>()!.objMapsList.Add(new() { obj = it });
            return it;
        }
    }

    /// <summary>Gives a screen's main canvas its layout.</summary>
    public static SceneObject LaidOut(this SceneObject canvas)
    {
        canvas.Add<DuvantoOrientationScript>(layout =>
        {
            layout.settingsJson = Resources.Text("Layouts/screen");
            layout.mainCanvasTransform = canvas;
            layout.onEnableAnimated = false;
            layout.OnPostOrientationChangeEvent = new BoundEvent();
            layout.OnPostOrientationChangeEvent.Bind(layout.OnPostOrientationChange);
            if (BannoxManager.Instance is not { } ads)
                return;
            (layout.OnStartGlobalEvent, layout.OnEnableGlobalEvent, layout.OnOrientationChangeGlobalEvent) = (new(), new(), new());
            layout.OnStartGlobalEvent.Bind(ads.OnOrientationNewScene);
            layout.OnEnableGlobalEvent.Bind(ads.OnOrientationEnable);
            layout.OnOrientationChangeGlobalEvent.Bind(ads.OnOrientationChange);
        });
        // A description that places nothing doesn't count.
        Make.Foot(canvas);
        return canvas;
    }
}
