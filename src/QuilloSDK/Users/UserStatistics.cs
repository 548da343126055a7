using System.Diagnostics.CodeAnalysis;
using QuilloSDK.Internal;

namespace QuilloSDK;

/// <summary>How many matches a user has won, lost and tied.</summary>
public sealed class UserStatistics(IUserStatisticsImpl impl)
{
    public IUserStatisticsImpl Impl { get; set; } = impl;

    public int Wins => Impl.Wins;

    public int Losses => Impl.Losses;

    public int Ties => Impl.Ties;

    [return: NotNullIfNotNull(nameof(impl))]
    public static UserStatistics? Create(IUserStatisticsImpl? impl) => impl is null ? null : new UserStatistics(impl);

    public override string? ToString() => Impl.ToString();
}
