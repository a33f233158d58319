/*
 * Turns linear progress into eased progress, with one formula for each family of curves. At sends
 * flashes to Flash and other curves to In, which knows only the In side; Out and InOut come from
 * mirroring it. Flash calls At again to ease each leg. TweenRun.Eased supplies the progress.
 */
namespace Tumbrix.Engine.Tweening;

public static class Easing
{
    const float Overshoot = 1.70158f;

    /// <summary>Applies the ease to a progress from 0 to 1. An undefined ease counts as OutQuad.</summary>
    /// <param name="strength">How far a Back ease overshoots, or how many times a Flash goes from one end to the other.</param>
    public static float At(this Ease ease, float t, float? strength = null)
    {
        t = Math.Clamp(t, 0, 1);
        if (ease is >= Ease.Flash and <= Ease.InOutFlash)
            return Flash(ease, t, strength ?? 1);
        // The ends return exactly, because some formulas miss them: at 0, InExpo gives 2^-10.
        if (ease == Ease.Linear || t is 0 or 1)
            return t;
        if (ease is < Ease.Linear or > Ease.InOutFlash)
            ease = Ease.OutQuad;

        // Needs In, Out and InOut of each family to be consecutive from InSine on: InSine + 4
        // gives side 1 and family InSine + 3.
        var side = (ease - Ease.InSine) % 3;
        var family = ease - side;
        var back = strength ?? Overshoot;
        return side switch
        {
            0 => In(family, t, back),
            1 => 1 - In(family, 1 - t, back),
            _ => t < 0.5f ? In(family, 2 * t, back * 1.525f) / 2 : 1 - In(family, 2 - 2 * t, back * 1.525f) / 2,
        };
    }

    static float In(Ease family, float t, float back) =>
        family switch
        {
            Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
            Ease.InQuad => t * t,
            Ease.InCubic => t * t * t,
            Ease.InQuart => t * t * t * t,
            Ease.InQuint => t * t * t * t * t,
            Ease.InExpo => MathF.Pow(2, 10 * t - 10),
            Ease.InCirc => 1 - MathF.Sqrt(1 - t * t),
            Ease.InElastic => -MathF.Pow(2, 10 * t - 10) * MathF.Sin((10 * t - 10.75f) * MathF.Tau / 3),
            Ease.InBack => t * t * ((back + 1) * t - back),
            _ => 1 - Bounce(1 - t),
        };

    static float Bounce(float t)
    {
        // Picks the arc that holds t: 0.5 becomes 1.375, so centre 1.5 and height 0.75 give about
        // 0.766.
        var (centre, height) = (t * 2.75f) switch
        {
            < 1 => (0, 0),
            < 2 => (1.5f, 0.75f),
            < 2.5f => (2.25f, 0.9375f),
            _ => (2.625f, 0.984375f),
        };
        var away = t * 2.75f - centre;
        return away * away + height;
    }

    static float Flash(Ease ease, float t, float crossings)
    {
        // With 3 crossings, t = 0.5 gives phase 1.5, which folds back to 0.5. An even count ends
        // at 0.
        var phase = t * Math.Max(1, MathF.Round(crossings)) % 2;
        var leg = ease switch
        {
            Ease.InFlash => Ease.InQuad,
            Ease.OutFlash => Ease.OutQuad,
            Ease.InOutFlash => Ease.InOutQuad,
            _ => Ease.Linear,
        };
        return leg.At(phase > 1 ? 2 - phase : phase);
    }
}
