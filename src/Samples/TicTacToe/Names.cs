// What all samples share has names of its own in this one.
global using TTTGameMode = Samples.GameMode;
global using TTTGamePlayerInfo = Samples.GamePlayerInfo;
global using TTTIGameUI = Samples.IGameUI<QuilloAlpha.TicTacToe.TTTGameState, QuilloAlpha.TicTacToe.TTTIGameUIMoveEventArgs>;
global using TTTSceneLoadingHelper = Samples.SceneLoadingHelper<QuilloAlpha.TicTacToe.TicTacToe>;
