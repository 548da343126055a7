using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

namespace QuilloSDK.Internal.PlatformBridge.Android;

public sealed class UserStatisticsImplAndroid(Sdk.UserStatistics obj) : IUserStatisticsImpl
{
    public GlobalRef<Sdk.UserStatistics> Obj { get; } = obj.CreateGlobalRef();

    public int Wins => Obj.Handle.GetWins().Value ?? 0;

    public int Losses => Obj.Handle.GetLosses().Value ?? 0;

    public int Ties => Obj.Handle.GetTies().Value ?? 0;

    public static UserStatisticsImplAndroid? Create(Sdk.UserStatistics obj) => obj.InstanceHandle.Null ? null : new(obj);

    public override string? ToString() => Obj.ToString();
}
