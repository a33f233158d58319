namespace Tumbrix.Gameplay.Surroundings;

/// <summary>One look of the world: the sprites "theme/NAME/...", and what stands and drifts in it.</summary>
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
