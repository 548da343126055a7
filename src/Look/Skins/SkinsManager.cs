namespace Look;

/// <summary>Knows the current skin and gives its pictures and colours by name. Without a list of skins it gives none.</summary>
public sealed partial class SkinsManager : Component
{
    public const string SKIN_ID_KEY = "SkinsManagerSkinId";

    private static readonly SingleInstance<SkinsManager> registered = new();

    public static SkinsManager? instance => registered.Value;

    public static SkinsManager? Instance => registered.Value;

    public SkinsInfoHolder? skinInfoHolder;

    private bool prefsLoaded;

    protected override void OnCreated()
    {
        if (registered.Take(this))
            LoadPrefsValues();
    }

    protected override void OnFocus(bool focused)
    {
        if (!focused)
            SavePrefsValues();
    }

    protected override void OnQuit() => SavePrefsValues();

    public static SkinsManager CreateNewInstance(SkinsInfoHolder? infoHolderRef)
    {
        var manager = new SceneObject(nameof(SkinsManager)).Add<SkinsManager>();
        manager.skinInfoHolder = infoHolderRef ?? manager.skinInfoHolder;
        if (instance is null)
            manager.OnCreated();
        return manager;
    }

    public void LoadPrefsValues()
    {
        Log.Write("SkinsManager.LoadPrefsValues called.");
        if (skinInfoHolder is null)
            return;
        // The stored number may come from an edition with more skins.
        var stored = Prefs.GetInt(SKIN_ID_KEY);
        skinInfoHolder.currentSkinId = stored >= 0 && stored < skinInfoHolder.spriteDatabase.Length ? stored : 0;
        prefsLoaded = true;
        Log.Write("SkinsManager.LoadPrefsValues loaded prefsValues, so skinInfoHolder is not null.");
    }

    /// <summary>Keeps the skin's number. A manager without skins, or a second one, has none worth keeping.</summary>
    public void SavePrefsValues()
    {
        if (instance == this && skinInfoHolder is not null)
            Prefs.SetInt(SKIN_ID_KEY, GetCurrentSkinId());
    }

    public int GetCurrentSkinId()
    {
        if (skinInfoHolder is null)
            return Prefs.GetInt(SKIN_ID_KEY);
        if (!prefsLoaded)
            LoadPrefsValues();
        return skinInfoHolder.currentSkinId;
    }

    /// <summary>Shows another skin on everything that is seen; what is hidden follows when it is shown.</summary>
    public void SwitchSkin(int targetSkinNr)
    {
        if (LacksSkins(nameof(SwitchSkin)) || targetSkinNr < 0 || targetSkinNr >= skinInfoHolder!.spriteDatabase.Length)
            return;
        // Read first: a later read must not bring the stored one back.
        if (GetCurrentSkinId() != targetSkinNr)
            World.Current.Dissolve();
        skinInfoHolder.currentSkinId = targetSkinNr;
        foreach (var element in World.Current.FindAll<SkinBaseObjScript>().DistinctBy(element => element.Object))
            element.UpdateSkinSprites(null);
    }

    /// <summary>For a skin below 0 the current one is asked, here and below.</summary>
    public Sprite? GetSprite(string key, int skinId = -1) => ChooseInSkinSprite(key, Chosen(skinId));

    public SpriteSet GetSpriteSet(string key, int skinId = -1) => ChooseInSkinSpriteSet(key, Chosen(skinId));

    public Color GetFontColor(int fontId, int skinId = -1) =>
        fontId < 0 || skinInfoHolder is null ? Color.White : skinInfoHolder.spriteDatabase[Chosen(skinId)].fontColors[fontId];

    /// <summary>A picture of its own, or else a button's default look.</summary>
    public Sprite? ChooseInSkinSprite(string key, int nr)
    {
        if (skinInfoHolder is null)
            return null;
        if (!IsDictionariesInitialized())
            InitDictionaryVariables();
        return skinInfoHolder.spriteDatabase[nr].sprites!.TryGetValue(key, out var sprite)
            ? sprite
            : ChooseInSkinSpriteSet(key, nr).defaultSprite;
    }

    public SpriteSet ChooseInSkinSpriteSet(string key, int nr)
    {
        if (skinInfoHolder is null)
            return default;
        if (!IsDictionariesInitialized())
            InitDictionaryVariables();
        if (skinInfoHolder.spriteDatabase[nr].spriteSets!.TryGetValue(key, out var set))
            return set;
        Log.Warning($"SkinsManager.ChooseInSkinSpriteSet: Key {key} was not found in dictionary.");
        return default;
    }

    public bool IsDictionariesInitialized() =>
        !LacksSkins(nameof(IsDictionariesInitialized))
        && Array.TrueForAll(skinInfoHolder!.spriteDatabase, skin => skin is { spriteSets: not null, sprites: not null });

    public void InitDictionaryVariables()
    {
        if (LacksSkins(nameof(InitDictionaryVariables)))
            return;
        foreach (var skin in skinInfoHolder!.spriteDatabase)
        {
            skin.spriteSets = skin.spriteSetsList.Where(it => it.key.Length > 0).ToDictionary(it => it.key, it => it.value);
            skin.sprites = skin.spritesList.Where(it => it.key.Length > 0).ToDictionary(it => it.key, it => it.value);
        }
    }

    /// <summary>Gets the pictures of a hidden object ready, so that nothing stops when it is first shown.</summary>
    public static void Prepare(SceneObject it)
    {
        // What is hidden has not yet asked the skin for its pictures.
        foreach (var element in it.GetAllBelow<SkinBaseObjScript>(inactiveToo: true))
            element.UpdateSkinSprites(null);
        World.Current.Prepare(it);
    }

    private int Chosen(int skinId) => skinId < 0 ? GetCurrentSkinId() : skinId;

    private bool LacksSkins(string operation)
    {
        if (skinInfoHolder is null)
            Log.Error($"SkinsManager.{operation}: skinInfoHolder reference is null! How could this happen?!");
        return skinInfoHolder is null;
    }
}
