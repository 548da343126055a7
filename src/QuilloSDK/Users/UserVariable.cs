using System.Diagnostics.CodeAnalysis;
using QuilloSDK.Internal;

namespace QuilloSDK;

/// <summary>A named value that a user publishes to the others.</summary>
public sealed class UserVariable(IUserVariableImpl impl)
{
    public IUserVariableImpl Impl { get; set; } = impl;

    public string Name => Impl.Name;

    public bool? BoolValue => Impl.BoolValue;

    public int? IntValue => Impl.IntValue;

    [return: NotNullIfNotNull(nameof(impl))]
    public static UserVariable? Create(IUserVariableImpl? impl) => impl is null ? null : new UserVariable(impl);

    public static UserVariable CreateBoolVariable(string name, bool? value) => new(UserVariableImplFactory.CreateBoolVariable(name, value));

    public static UserVariable CreateIntVariable(string name, int? value) => new(UserVariableImplFactory.CreateIntVariable(name, value));

    public override string? ToString() => Impl.ToString();
}
