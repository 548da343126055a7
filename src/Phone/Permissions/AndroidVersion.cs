namespace Phone;

/// <summary>The first version in which notifications need a permission.</summary>
internal static class AndroidVersion
{
    public static int SDK_INT => 33;
}
