namespace Tumbrix.Ui.Kit.Widgets;

/// <summary>An item's icon in the frame of its rarity, with room for an amount or a level at its foot.</summary>
public sealed class RarityFrame : Widget
{
    Picture frame = null!;

    public Picture Icon { get; private set; } = null!;
    internal Label Caption { get; private set; } = null!;

    protected override Element Sketch() =>
        frame = Surface("frame/common").With(Icon = Icon("").Cover(24), Caption = Small().InPoints(36).Straddle(Anchor.Bottom, y: 22));

    public RarityFrame Show(string rarity, string icon, string caption = "")
    {
        frame.Sprite = $"frame/{rarity}";
        Icon.Sprite = icon;
        Caption.Text = caption;
        return this;
    }
}
