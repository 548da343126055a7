namespace QuilloSDK.Internal;

public static class DataImplFactory
{
    public static IDataImpl? Create(Data data) => QuilloPlatform.Current.CreateData(data);
}
