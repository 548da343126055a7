namespace Duvanto;

/// <summary>What match-making the start menu is to open.</summary>
public enum ZelStartMenuSceneAction
{
    GameCreate = 0,
    GameJoin = 1,
}
