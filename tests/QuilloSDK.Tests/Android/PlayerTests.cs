using QuilloSDK.Internal.PlatformBridge.Android;
using QuilloSDK.Internal.PlatformBridge.Android.Player;

namespace QuilloSDK.Tests.Android;

public class PlayerTests : WorldTest
{
    [JavaFact]
    public void Java_gets_pictures_and_reaches_scene_objects()
    {
        PlayerCalls.Register();
        var player = VelmarPlayer.ClassHandle.Handle;
        var picture = player.GetStaticMethodHandle("picture", "(Ljava/lang/String;I)[B");
        var png = player.CallStaticRetInstanceHandle(picture, Args.Builder.New(2).addString("QuilloSDK/avatar_small_ai").addInt(48).build()).ToByteArray();
        Assert.Equal(96, Picture.FromBytes(png)!.Width);
        Assert.Null(player.CallStaticRetInstanceHandle(picture, Args.Builder.New(2).addString("none").addInt(96).build()).ToByteArray());

        var receiver = new SceneObject("Receiver").Add<Receiver>();
        var send = player.GetStaticMethodHandle("sendMessage", "(Ljava/lang/String;Ljava/lang/String;Ljava/lang/String;)V");
        var thread = new Thread(() => player.CallStaticRetVoid(send, Args.Builder.New(3).addString("Receiver").addString("GameStarted").addString("7").build()));
        thread.Start();
        thread.Join();
        Test.Step(2);
        Assert.Equal("7", receiver.Heard);
    }

    private sealed class Receiver : Component
    {
        public string? Heard;
        public void GameStarted(string text) => Heard = text;
    }
}
