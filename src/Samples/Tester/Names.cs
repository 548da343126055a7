// What all samples share has names of its own in this one.
global using QltGameMode = Samples.GameMode;
global using QltGamePlayerInfo = Samples.GamePlayerInfo;
global using QltIGameUI = Samples.IGameUI<QuilloTester.QltGameState, QuilloTester.QltIGameUIMoveEventArgs>;
global using QltSceneLoadingHelper = Samples.SceneLoadingHelper<QuilloTester.Tester>;
