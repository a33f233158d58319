namespace Tumbrix.Ui.Kit;

/// <summary>The house's measures, in canvas units.</summary>
public static class Sizes
{
    /// <summary>The air at the edges of the screen.</summary>
    public const float Edge = 40;

    /// <summary>The air between two things.</summary>
    public const float Gap = 24;

    /// <summary>The least height of something to tap.</summary>
    public const float Target = 110;

    public const float ButtonIcon = 68;
    public const float BigButtonIcon = 92;
}
