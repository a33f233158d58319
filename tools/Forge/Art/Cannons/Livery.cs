namespace Tumbrix.Forge.Art.Cannons;

/// <summary>The colours of one cannon. The tier, 1 to 5, says how much ornament it wears.</summary>
sealed record Livery(SKColor Paint, SKColor Metal, SKColor Trim, SKColor Light, int Tier)
{
    public static readonly (string Name, Livery Livery)[] Skins =
    [
        ("gold", new(Yellow, Hex(0xFFB31E), Cream, Red, 4)),
        ("frost", new(Cyan, Ice, White, Blue, 4)),
        ("candy", new(Pink, Hex(0xFFE0F0), Hex(0x6FE3C8), Yellow, 3)),
        ("shadow", new(Hex(0x3A3560), Hex(0x46406E), Purple, Lime, 5)),
    ];

    /// <summary>A weapon keeps its paint through the tiers while its metal and trim grow richer.</summary>
    public static Livery Of(SKColor paint, int tier) =>
        tier switch
        {
            1 => new(paint, Hex(0x4B62B8), Yellow, Cyan, tier),
            2 => new(paint, Hex(0x4B62B8), Silver, Cyan, tier),
            3 => new(paint, Hex(0x93A4CC), Yellow, Cyan, tier),
            4 => new(paint, Hex(0x3B4170), Yellow, Lime, tier),
            _ => new(paint, Hex(0xFFB81E), Cream, Cyan, tier),
        };
}
