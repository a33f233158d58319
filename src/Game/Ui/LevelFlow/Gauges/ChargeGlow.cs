/*
 * Turns the progress given to Show into the opacity of a glow and the rate of the embers, using
 * one curve for each.
 */
using Tumbrix.Gameplay.Fx;

namespace Tumbrix.Ui.LevelFlow.Gauges;

/// <summary>A light behind the bar that brightens as the bar fills. When the bar is mostly full, embers rise.</summary>
[Unused("gauges have the ChargeOrb")]
sealed class ChargeGlow : Widget
{
    const float EnableParticleAtRatio = 0.7f;

    /// <summary>
    /// Stays dim for the first half: a progress of 0.5 gives an alpha of 0.25.
    /// </summary>
    static readonly Curve backgroundGlowAlphaCurve = Curve.Smooth((0, 0), (0.5f, 0.25f), (1, 1));
    /// <summary>
    /// Begins at the threshold where the embers are switched on. Halfway from there, at 0.85, the
    /// rate is 14.
    /// </summary>
    static readonly Curve particleRateOverTimeCurve = Curve.Linear((EnableParticleAtRatio, 4), (1, 24));

    Picture backgroundGlowImage = null!;
    Particles particles = null!;

    protected override Element Sketch() =>
        Stack(
            backgroundGlowImage = Icon("fx/glow").Sized(560, 220).Tint(Yellow).Faded(0).Also(it => it.Image.KeepsAspect = false),
            Stack().Free().Hidden().Also(it => particles = it.Object.Spray("gauge-embers"))
        );

    public void Show(float progress)
    {
        backgroundGlowImage.Faded(backgroundGlowAlphaCurve.At(progress));
        particles.Object.IsActive = progress >= EnableParticleAtRatio;
        particles.Rate = particleRateOverTimeCurve.At(progress);
    }
}
