namespace Tumbrix.Ui.Kit;

/// <summary>The standard sizes of the interface, in canvas units.</summary>
public static class Sizes
{
    /// <summary>The margin at the edges of the screen.</summary>
    public const float Edge = 40;

    /// <summary>The gap between two elements.</summary>
    public const float Gap = 24;

    /// <summary>The height that an element needs to be easy to tap.</summary>
    public const float Target = 110;

    public const float ButtonIcon = 68;
    public const float BigButtonIcon = 92;
}
