namespace Tumbrix.Meta.Skins;

/// <summary>What a skin does for the weapon that wears it.</summary>
public sealed class ItemSkinBonusData
{
    [ShortKey("A")]
    public GenericMultiplierType Type;

    /// <summary>0.1 is ten percent better.</summary>
    [ShortKey("B")]
    public float Value;

    public bool IsNone => Type == GenericMultiplierType.None;

    /// <summary>For a cooldown, less is better.</summary>
    internal float Factor => Type == GenericMultiplierType.ShootingCooldown ? 1 - Value : 1 + Value;
}
