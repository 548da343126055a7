namespace Engine;

/// <summary>Shows what a service of the phone has to say or to ask, above the game. From any thread.</summary>
public interface IServiceScreen
{
    /// <summary>Shows it in place of what is open.</summary>
    void Open(ServiceScreenContent content);

    void Close();
}
