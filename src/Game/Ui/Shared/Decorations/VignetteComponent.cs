namespace Tumbrix.Ui.Shared.Decorations;

/// <summary>Pulses red at the edges of the screen when a boss or the last ball comes.</summary>
public sealed class VignetteComponent : Component
{
    const float PulseAlpha = 0.3f;
    const float PulseSeconds = 0.4f;
    static readonly Color warning = Color.Bytes(224, 63, 63).WithAlpha(0.2f);

    Tween pulse;

    internal Image Image { get; private set; } = null!;

    /// <summary>Makes a vignette on a canvas of its own, behind the interface.</summary>
    internal static VignetteComponent Make()
    {
        var root = new SceneObject("WarningVignette");
        root.Add<Canvas>(canvas => canvas.Order = -1);
        var image = root.Child("Image").Box.Stretch().Object.Add<Image>(it => it.Sprite = Sprite.Named("ui/vignette"));
        image.Object.IsActive = false;
        return root.Add<VignetteComponent>(vignette => vignette.Image = image);
    }

    /// <param name="loopAmount">The total number of fades in and out.</param>
    internal void Show(Color color, int loopAmount)
    {
        pulse.Kill();
        Image.Object.IsActive = true;
        Image.Color = color;
        pulse = Image.FadeTo(color.A + PulseAlpha, PulseSeconds).Loops(loopAmount, LoopType.YoYo).OnRealTime().OnComplete(Hide);
    }

    public void ShowBossVignette() => Show(warning, 6);

    public void ShowFinalBallVignette() => Show(warning, 4);

    internal void FadeOut()
    {
        pulse.Kill();
        pulse = Image.FadeTo(0, Motions.LeaveSeconds).OnRealTime().OnComplete(Hide);
    }

    void Hide()
    {
        pulse.Kill();
        Image.Object.IsActive = false;
    }
}
