namespace QuilloSDK.Internal;

/// <summary>A platform's side of an <see cref="Error"/>.</summary>
public interface IErrorImpl
{
    string Id { get; }
}
