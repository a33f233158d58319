namespace Tumbrix.Engine.Tweening;

/// <summary>Where a shake goes next. Configurations store the numbers.</summary>
public enum ShakeRandomnessMode
{
    /// <summary>Off straight back to either side.</summary>
    Full = 0,

    /// <summary>Always off to the same side, so that it circles evenly.</summary>
    Harmonic = 1,
}
