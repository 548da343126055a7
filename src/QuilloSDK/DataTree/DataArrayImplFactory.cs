namespace QuilloSDK.Internal;

public static class DataArrayImplFactory
{
    public static IDataArrayImpl? Create(DataArray dataArray) => QuilloPlatform.Current.CreateDataArray(dataArray);
}
