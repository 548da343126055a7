namespace Duvanto;

public sealed class ZelSkinSelectionController : SelectionPageScript
{
    public const string sceneName = SceneNames.Skin;

    public void SetSkin(int skinId) => Choose(settings =>
    {
        settings.BoardStyle = (PrefsValues.BoardStyle)skinId;
        SkinsManager.instance?.SwitchSkin(skinId);
    });

    protected override int Chosen(PrefsManager settings) => SkinsManager.instance?.GetCurrentSkinId() ?? -1;
}
