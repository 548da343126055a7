using System.Net;
using System.Net.Sockets;
using QuilloSDK.Internal;

namespace QuilloSDK.Tests;

public class ResourcesTests : WorldTest
{
    private readonly ResourcesProvider provider = new();

    [Fact]
    public void Offline_pictures_are_there_and_load_at_once()
    {
        Resource[] avatars =
        [
            provider.GetAvatarResource(null, ResourceSize.SMALL),
            provider.GetAvatarForOfflineUsageResource(ResourceSize.LARGE),
            provider.GetAvatarForAIPlayerResource(ResourceSize.NORMAL),
        ];
        Picture?[] pictures =
        [
            .. avatars.Select(Loaded),
            provider.GetAvatarMaskTexture2D(ResourceSize.LARGE),
            provider.GetAvatarAlphaMaskTexture2D(ResourceSize.LARGE),
            provider.GetBuddyStateTexture2D(true, UserState.Available, ResourceSize.LARGE),
            provider.GetBuddyStateAvatarMaskTexture2D(ResourceSize.LARGE),
            provider.GetBuddyStateAvatarAlphaMaskTexture2D(ResourceSize.LARGE),
        ];
        Assert.All(pictures, picture => Assert.Equal((192, 192), (picture!.Width, picture.Height)));

        static Picture? Loaded(Resource resource)
        {
            Picture? loaded = null;
            Assert.False(resource.Load(picture => loaded = picture).MoveNext());
            return loaded;
        }
    }

    [Fact]
    public void A_page_that_is_not_there_gives_the_stand_in()
    {
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        var answering = new Thread(() =>
        {
            using var caller = server.AcceptTcpClient();
            caller.GetStream().ReadAtLeast(new byte[4096], 1);
            caller.GetStream().Write("HTTP/1.1 404 Not Found\r\nContent-Length: 0\r\nConnection: close\r\n\r\n"u8);
        })
        { IsBackground = true };
        answering.Start();
        var standIn = new Picture(1, 1);
        var url = $"http://{server.LocalEndpoint}/avatar.png";
        var resource = new Resource(new ResourceImplVelmar { Url = url, Texture = standIn });

        List<Picture?> received = [];
        new SceneObject("Loader").Add<CanvasGroup>().StartRoutine(resource.Load(received.Add));
        Assert.Empty(received);
        Test.WaitUntil(() => received.Count > 0);

        Assert.Equal([standIn], received);
        Assert.Contains(Test.Entries, entry => entry == new LogEntry(
            LogLevel.Warning, $"QuilloSDKVelmar: QuilloSDK.Resource: Failed to download texture. url: {url}, responsecode: 404"));
    }

    [Fact]
    public void Unique_colors()
    {
        Assert.Equal(ResourcesProviderImplVelmar.Colors[..7].ToHashSet(), [.. provider.GetNUniqueAvatarDominantColors(7)]);
        Assert.Empty(provider.GetNUniqueAvatarDominantColors(0));
        foreach (var n in (int[])[-1, 8])
        {
            var failure = Assert.Throws<ArgumentOutOfRangeException>(() => provider.GetNUniqueAvatarDominantColors(n));
            Assert.Equal($"n should be between 0 and 8, but is equal {n}", failure.Message);
        }
    }
}
