namespace Tumbrix.Engine.Tweening;

/// <summary>How a shake chooses its next direction. Configurations may store the name or the number.</summary>
public enum ShakeRandomnessMode
{
    /// <summary>The next jerk goes straight back, give or take a random angle.</summary>
    Full = 0,

    /// <summary>The random angle always goes to the same side.</summary>
    Harmonic = 1,
}
