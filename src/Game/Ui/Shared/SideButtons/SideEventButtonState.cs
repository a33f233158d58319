namespace Tumbrix.Ui.Shared.SideButtons;

/// <summary>The look of an event's side button, which can also show a ring of progress and the player's place.</summary>
public sealed class SideEventButtonState : SideButtonState
{
    // The ends of the ring lie behind the caption, so only the part between these values can be seen.
    const float MinFillValue = 0.11f;
    const float MaxFillValue = 0.89f;

    Picture progressImage = null!;
    Element place = null!;
    Label placeText = null!;

    internal bool IsCelebrating { get; private set; }

    protected override Element Sketch()
    {
        var sketch = base.Sketch();
        Face.With(
            progressImage = Icon("ui/ring", DiscSize - 12).Tint(Green).Straddle(Anchor.Center, y: 2).Hidden(),
            place = Sticker("blue", placeText = Small().InPoints(28)).Pad(10, 0).Straddle(Anchor.TopLeft, 8, 14).Hidden()
        );
        progressImage.Transform.SiblingIndex = IconImage.Transform.SiblingIndex;
        progressImage.Image.Fill = ImageFill.Radial;
        progressImage.Image.FillStart = 270;
        return sketch;
    }

    /// <summary>Shows the progress, from 0 to 1. At exactly 1 the icon begins to pulse.</summary>
    public void SetProgress(float progress)
    {
        progressImage.Hidden(false).Image.FillAmount = Mathf.Lerp(MinFillValue, MaxFillValue, Mathf.Clamp01(progress));
        if (IsCelebrating == (progress == 1))
            return;
        IsCelebrating = progress == 1;
        if (IsCelebrating)
            IconImage.Pulse();
        else
            IconImage.Rest();
    }

    public void SetPlaceVisibility(bool on) => place.IsShown = on;

    public void SetPlaceText(string text) => placeText.Text = text;

    public override void Sample()
    {
        base.Sample();
        SetProgress(0.6f);
        SetPlaceVisibility(true);
        SetPlaceText("12");
    }
}
