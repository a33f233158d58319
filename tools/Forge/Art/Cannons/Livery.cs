namespace Tumbrix.Forge.Art.Cannons;

/// <summary>The colours of one cannon. Higher tiers, up to 5, have more ornaments.</summary>
sealed record Livery(SKColor Paint, SKColor Metal, SKColor Trim, SKColor Light, int Tier)
{
    /// <summary>What a skin draws behind the barrel, in place of fins or wings.</summary>
    public Action<Pen>? Behind { get; init; }

    /// <summary>What a skin draws over the barrel.</summary>
    public Action<Pen>? Over { get; init; }

    /// <summary>A weapon keeps its paint in every tier, while its metal and trim change.</summary>
    public static Livery Of(SKColor paint, int tier) =>
        tier switch
        {
            1 => new(paint, Hex(0x4B62B8), Yellow, Cyan, tier),
            2 => new(paint, Hex(0x1FA89A), Silver, Orange, tier),
            3 => new(paint, Hex(0xC4CFE8), Red, Red, tier),
            4 => new(paint, Hex(0x3B4170), Cyan, Cyan, tier),
            _ => new(paint, Hex(0xFFB81E), Cream, Purple, tier),
        };
}
