namespace QuilloAlpha.TicTacToe;

/// <summary>Where a player is shown.</summary>
public sealed record TTTPlayerViews(Label label, Label marker, RawImage avatar);
