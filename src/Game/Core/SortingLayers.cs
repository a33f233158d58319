namespace Tumbrix.Core;

/// <summary>The order of drawing, from back to front.</summary>
public static class SortingLayers
{
    public const int Environment = -2;
    public const int ExtraCannon = -1;
    public const int Default = 0;
    public const int Ball = 1;
    public const int Bullet = 2;
    public const int Drop = 3;
    public const int Interface = 4;
}
