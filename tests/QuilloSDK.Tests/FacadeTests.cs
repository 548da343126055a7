using System.Reflection;
using QuilloSDK.Internal;
using QuilloSDK.Tests.Widgets;

namespace QuilloSDK.Tests;

public class FacadeTests
{
    [Fact]
    public void Rooms_are_told_apart_and_equal_for_the_same_native_room()
    {
        var native = DispatchProxy.Create<IGameRoomImpl, Silent>();
        var room = Room.Create(native);

        Assert.Equal(GameRoom.Create(native), Assert.IsType<GameRoom>(room));
        Assert.Equal(GameRoom.Create(native).GetHashCode(), room.GetHashCode());
        Assert.NotEqual(new Room(native), room);
        Assert.NotEqual(Room.Create(DispatchProxy.Create<IGameRoomImpl, Silent>()), room);
        Assert.IsType<Room>(Room.Create(DispatchProxy.Create<IRoomImpl, Silent>()));
        Assert.Null(Room.Create(null));
    }

    [Fact]
    public void Users_are_equal_for_the_same_native_user_and_profiles_never()
    {
        var profile = new StagedProfile();
        var user = new User(new StagedUser(profile));

        Assert.Equal(new User(new StagedUser(profile)), user);
        Assert.False(user.Equals(user.Impl));
        Assert.NotEqual(user.Profile, user.Profile);
    }

    public class Silent : DispatchProxy
    {
        protected override object? Invoke(MethodInfo? targetMethod, object?[]? args) => null;
    }
}
