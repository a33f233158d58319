namespace Tumbrix.Meta.MapEvent.World;

/// <summary>What a map looks like under and between its nodes. Places are in cells, x and y in turn.</summary>
sealed class MapScenery
{
    public Color Sea;

    /// <summary>The camera looks no further from the centre than this.</summary>
    public float Reach;
    public Cell Middle;

    /// <summary>From the bottom up.</summary>
    public Patch[] Patches = [];
    public Prop[] Props = [];

    /// <summary>A flat piece of one colour: shallows, cliff, meadow, river, road.</summary>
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
