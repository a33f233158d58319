namespace Tumbrix.Gameplay.Surroundings;

/// <summary>One look of the world, with its clouds and props. The names of its sprites begin with "theme/NAME/".</summary>
public sealed class Landscape
{
    public string Name = "";
    public int Clouds = 5;
    public float CloudAlpha = 1;
    public LandscapeProp[] Props = [];
}

/// <summary>A tree, stone or the like that stands behind the field.</summary>
public sealed class LandscapeProp
{
    public string Piece = "";
    public float X;
    public float Scale = 1;
}
