namespace Tumbrix.Ui.Kit;

/// <summary>The standard sizes of the interface, in canvas units.</summary>
public static class Sizes
{
    /// <summary>The margin at the edges of the screen.</summary>
    public const float Edge = 40;

    /// <summary>The gap between two elements.</summary>
    public const float Gap = 24;

    /// <summary>The smallest height of an element that can be tapped.</summary>
    public const float Target = 110;

    public const float ButtonIcon = 68;
    public const float BigButtonIcon = 92;
}
