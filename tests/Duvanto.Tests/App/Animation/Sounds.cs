namespace Duvanto.Tests.App.Animation;

/// <summary>Writes down which cards are heard to leave and to arrive.</summary>
internal sealed class Sounds : SoundProcessorBaseScript
{
    public List<string> Heard { get; } = [];

    public override void OnCardVisualMoveStart(int sourceContainerId, int targetContainerId) =>
        Heard.Add($"leaves {sourceContainerId} for {targetContainerId}");

    public override void OnSingleCardMoveEnd(float delay, int sourceContainerId, int targetContainerId) =>
        Heard.Add($"arrives from {sourceContainerId} on {targetContainerId}");

    public override void OnDragEnd(int containerId) => Heard.Add($"drag from {containerId} ends");
}
