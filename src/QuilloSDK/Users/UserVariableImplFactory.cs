namespace QuilloSDK.Internal;

public static class UserVariableImplFactory
{
    public static IUserVariableImpl CreateBoolVariable(string name, bool? value) =>
        QuilloPlatform.Current.CreateBoolVariable(name, value);

    public static IUserVariableImpl CreateIntVariable(string name, int? value) =>
        QuilloPlatform.Current.CreateIntVariable(name, value);
}
