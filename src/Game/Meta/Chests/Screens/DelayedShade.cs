using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Chests.Screens;

/// <summary>Stands in for a popup's own shade where the scene behind should stay in sight for a while.</summary>
sealed class DelayedShade(Picture shade)
{
    const float DelayedBackgroundFadeDuration = 1;

    Tween fade;

    public void FallAfter(float delay, Color colour, AnimationAccelerator accelerator)
    {
        shade.Hidden(false).Tint(colour.WithAlpha(0));
        fade = shade.Image.FadeTo(colour.A, DelayedBackgroundFadeDuration).Delay(delay).OnRealTime();
        accelerator.RegisterTween(fade);
    }

    public void Lift()
    {
        fade.Kill();
        shade.IsShown = false;
    }
}
