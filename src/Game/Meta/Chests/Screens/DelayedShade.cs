using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Chests.Screens;

/// <summary>
/// Darkens the scene behind a popup after a delay, in place of the background that popups share. The popup's light is delayed too.
/// </summary>
sealed class DelayedShade(Picture shade, Element light)
{
    const float DelayedBackgroundFadeDuration = 1;

    Tween fade;
    Tween dawn;

    public void FallAfter(float delay, Color colour, AnimationAccelerator accelerator)
    {
        shade.Hidden(false).Tint(colour.WithAlpha(0));
        fade = shade.Image.FadeTo(colour.A, DelayedBackgroundFadeDuration).Delay(delay).OnRealTime();
        accelerator.RegisterTween(fade);
        dawn = light.FadeIn(delay);
        accelerator.RegisterTween(dawn);
    }

    public void Lift()
    {
        fade.Kill();
        dawn.Kill();
        shade.IsShown = false;
        light.Faded(1);
    }
}
