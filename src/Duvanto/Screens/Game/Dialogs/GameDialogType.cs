namespace QuilloZel;

/// <summary>What a dialog is about. It goes along with every dialog and changes nothing.</summary>
public enum GameDialogType { GAME_OVER_DIALOG = 0, SURE_DIALOG = 1, DRAW_DIALOG = 2, MUST_PASS_DIALOG = 3 }
