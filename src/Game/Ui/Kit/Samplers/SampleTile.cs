namespace Tumbrix.Ui.Kit.Samplers;

/// <summary>One tile in the grid of the <see cref="PanelSampler"/>.</summary>
sealed class SampleTile : Widget
{
    Picture icon = null!;
    Bar cards = null!;

    protected override Element Sketch() => Tappable(Tile(icon = Icon("", 128), cards = Bar().High(42)));

    public void Show(string sprite, int have)
    {
        icon.Sprite = sprite;
        cards.Show(have, 20);
    }
}
