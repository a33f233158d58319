namespace Tumbrix.Gameplay.Surroundings;

/// <summary>One landscape.</summary>
[NotYet("It names no landscape to load.")]
public sealed class ThemeInfo
{
    public bool IsScoreWhiteText;
}
