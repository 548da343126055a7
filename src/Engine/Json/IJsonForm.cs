namespace Engine;

/// <summary>For objects whose working data has no JSON form: they keep a twin of it in public fields.</summary>
public interface IJsonForm
{
    /// <summary>Called just before the fields are written.</summary>
    void BeforeWriting();

    /// <summary>Called just after the fields were read.</summary>
    void AfterReading();
}
