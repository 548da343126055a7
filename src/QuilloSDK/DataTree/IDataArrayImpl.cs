namespace QuilloSDK.Internal;

/// <summary>What a platform attaches to a <see cref="DataArray"/> to carry it to its native SDK.</summary>
public interface IDataArrayImpl;
