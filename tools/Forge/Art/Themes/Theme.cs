namespace Tumbrix.Forge.Art.Themes;

/// <summary>
/// Draws the scenery behind the field. The origin of the sky, far and near layers is their lower left corner.
/// Scenery has no dark outlines, so that what can be hit stands out from it.
/// </summary>
abstract class Theme(string name)
{
    public const float Width = 1000;
    const float SkyHeight = 1400;

    public static readonly Theme[] All =
    [
        new Meadow(),
        new Desert(),
        new Snow(),
        new Beach(),
        new Autumn(),
        new Volcano(),
        new Candy(),
        new Night(),
    ];

    public string Name => name;

    /// <summary>The colours of the sky, from the top down to the horizon.</summary>
    protected abstract SKColor[] SkyColours { get; }
    protected abstract Soil Soil { get; }

    /// <summary>Small things that stand on the ground, each up to about 100 high, with its foot at the origin.</summary>
    protected abstract Action<Pen>[] Props { get; }

    protected virtual SKColor CloudColour => White;

    public IEnumerable<Shape> Layers() =>
        [
            Standing("sky", SkyHeight, Sky),
            Standing("far", 640, Far),
            Standing("near", 420, Near),
            new($"theme/{name}/ground", Width, 700, Soil.Draw),
            new($"theme/{name}/cloud", 300, 140, pen => pen.Put(cloud => Skies.Cloud(cloud, CloudColour, SkyColours[1]), 150, 70, 1.36f)),
            .. Props.Select((prop, i) => new Shape($"theme/{name}/prop-{i + 1}", 140, 160, pen => pen.Put(prop, 70, 144))),
        ];

    /// <summary>What is seen in the sky, such as the sun, the stars and birds.</summary>
    protected abstract void Heavens(Pen pen);

    protected abstract void Far(Pen pen);

    protected abstract void Near(Pen pen);

    Shape Standing(string layer, float height, Action<Pen> draw) =>
        new($"theme/{name}/{layer}", Width, height, pen => pen.Put(draw, 0, height));

    void Sky(Pen pen)
    {
        pen.Fill(Box(0, -SkyHeight, Width, SkyHeight), Down(-SkyHeight, -180, SkyColours));
        Heavens(pen);
    }
}
