namespace Engine;

/// <summary>
/// The running world's modules under short names, for <c>global using static Engine.Runtime</c>:
/// game code writes <c>Prefs.GetInt("level")</c>.
/// </summary>
public static class Runtime
{
    public static Dice Dice => World.Current.Dice;
}
