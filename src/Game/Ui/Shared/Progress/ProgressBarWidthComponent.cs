namespace Tumbrix.Ui.Shared.Progress;

/// <summary>The bar of a resource that is being collected: its icon, a fill that widens, and a text.</summary>
public sealed class ProgressBarWidthComponent : View
{
    Bar bar = null!;
    Picture resourceImage = null!;

    protected override Element Sketch() =>
        Stack(bar = Bar("green").Wide(280), resourceImage = Icon("currency/shard", 72).Straddle(Anchor.Left, 30)).Pad(30, 12, 0, 12);

    public void SetProgress(float chargePercent) => bar.Value = chargePercent;

    public void SetText(string text) => bar.Caption.Text = text;

    public void SetResourceSprite(string sprite) => resourceImage.Sprite = sprite;

    public override void Sample() => bar.Show(13, 20);
}
