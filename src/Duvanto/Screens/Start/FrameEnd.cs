namespace Duvanto;

/// <summary>Lays a part of the board's own picture over what runs along its frame, so that it fades away there.</summary>
public sealed class FrameEnd : Component
{
    public Image Board { get; set; } = null!;

    protected override void OnEnabled()
    {
        var (cover, board) = (Get<RawImage>()!, Board.Sprite!.Picture);
        var (size, whole) = (cover.Rect.Size, Board.Rect.Size);
        var corner = cover.Rect.AnchoredPosition - Board.Rect.AnchoredPosition + (whole - size) / 2;
        cover.Picture = board;
        cover.Region = new PixelArea((int)MathF.Round(corner.X), (int)MathF.Round(corner.Y), (int)size.X, (int)size.Y);
    }
}
