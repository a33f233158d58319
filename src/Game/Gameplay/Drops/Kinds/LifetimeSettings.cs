namespace Tumbrix.Gameplay.Drops.Kinds;

/// <summary>How long the drops of one template stay in the level. Times are in seconds.</summary>
public sealed class LifetimeSettings
{
    /// <summary>Whether these times replace the game's usual ones.</summary>
    public bool OverrideDefaults;

    /// <summary>Whether the drop disappears at its first bounce. This works only with <see cref="OverrideDefaults"/>.</summary>
    public bool DestroyByEarth;
    public float TotalDuration = 5;

    /// <summary>How long a drop blinks before its end.</summary>
    public float DelayBeforeFade = 0.5f;

    /// <summary>Whether these times run even for a drop that would otherwise stay for ever.</summary>
    public bool ShowFadeForStart;

    /// <summary>The lowest alpha of a blinking drop.</summary>
    public float FadePower;
}
