namespace Tumbrix.Ui.Shared.Progress;

/// <summary>A progress bar for a resource that is being collected, with its icon and a text.</summary>
public sealed class ProgressBarWidthComponent : View
{
    Bar bar = null!;
    Picture resourceImage = null!;

    protected override Element Sketch() =>
        Stack(bar = Bar("green").Sized(560, 64), resourceImage = Icon("currency/shard", 110).Straddle(Anchor.Left, 20)).Pad(20, 20, 20, 20);

    public void SetProgress(float chargePercent) => bar.Value = chargePercent;

    public void SetText(string text) => bar.Caption.Text = text;

    public void SetResourceSprite(string sprite) => resourceImage.Sprite = sprite;

    public override void Sample() => bar.Show(13, 20);
}
