namespace Tumbrix.Meta.MapEvent.World;

/// <summary>What a map looks like under and between its nodes. Points are given in cells, as alternating x and y values.</summary>
sealed class MapScenery
{
    public Color Sea;

    /// <summary>The farthest that the camera may look from <see cref="Middle"/>, along each axis.</summary>
    public float Reach;
    public Cell Middle;

    /// <summary>The patches from the lowest to the highest, in the order in which they are drawn.</summary>
    public Patch[] Patches = [];
    public Prop[] Props = [];

    /// <summary>A flat piece of one colour, such as a meadow, a river or a road.</summary>
    public sealed class Patch
    {
        public Color Color;
        public float Height;
        public float[] Outline = [];
    }

    /// <summary>All the copies of one upright picture, from back to front.</summary>
    public sealed class Prop
    {
        [Names(AssetKind.Sprite)]
        public string Sprite = "";
        public float Scale = 1;
        public float[] Places = [];
    }
}
