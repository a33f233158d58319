namespace Tumbrix.Engine.Drawing.Sprites;

/// <summary>A named picture. Its size is known before the picture is loaded.</summary>
public sealed class Sprite
{
    internal Sprite(string name, Sheet sheet, Rect pixels, float scale = 1, float slice = 0)
    {
        Name = name;
        Sheet = sheet;
        Region = sheet.RegionOf(pixels);
        Size = pixels.Size / scale;
        Border = slice / scale;
    }

    /// <summary>A plain white square.</summary>
    public static Sprite White => BuiltInSheet.White;

    /// <summary>A white disc with a crisp edge.</summary>
    public static Sprite Disc => BuiltInSheet.Disc;

    /// <summary>A white spot that fades towards its edge.</summary>
    public static Sprite Glow => BuiltInSheet.Glow;

    /// <summary>The names of all sprites under content/Art.</summary>
    public static IEnumerable<string> Names => Atlases.Names;

    public string Name { get; }

    /// <summary>The size in sprite pixels. The image file can have a higher resolution.</summary>
    public Vector2 Size { get; }

    /// <summary>The width, in sprite pixels, of the rim that keeps its size when the sprite is stretched; 0 if there is no rim.</summary>
    public float Border { get; }

    /// <summary>The sprite of the same name with "-ink" added. It is drawn over this one, but without the tint.</summary>
    internal Sprite? Overlay { get; set; }

    internal Sheet Sheet { get; }

    /// <summary>Texture coordinates of the bottom left (X, Y) and top right (Z, W) corner.</summary>
    internal Vector4 Region { get; }

    /// <summary>Returns the sprite of that name. If there is none, logs an error and returns a chequered stand-in.</summary>
    public static Sprite Named(string name) => Atlases.Find(name) ?? Atlases.StandIn(name);

    /// <summary>Returns the sprite of that name, or null if there is none.</summary>
    public static Sprite? Find(string name) => Atlases.Find(name);

    /// <summary>Starts decoding the sprite on another core. Call this for a large sprite shortly before it is drawn.</summary>
    public void Prepare() => Gpu.Current?.Prepare(Sheet);

    public override string ToString() => Name;
}
