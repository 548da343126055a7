namespace QuilloSDK.Internal;

/// <summary>A platform's side of a <see cref="UserVariable"/>.</summary>
public interface IUserVariableImpl
{
    string Name { get; }

    bool? BoolValue { get; }

    int? IntValue { get; }
}
