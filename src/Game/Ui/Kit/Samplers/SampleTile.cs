namespace Tumbrix.Ui.Kit.Samplers;

/// <summary>The cell of the samplers' grid.</summary>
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
