using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.PowerUps;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Gameplay.Drops;

/// <summary>The type and the amount of a drop.</summary>
public class DropData(LevelDropType levelDropType, float value)
{
    [ShortKey("A")]
    public LevelDropType LevelDropType = levelDropType;

    /// <summary>The amount. For a repair kit, the share of the bridge's full health that it restores.</summary>
    [ShortKey("B")]
    public float Value = value;

    public DropData()
        : this(LevelDropType.None, 0) { }
}

public sealed class GenericDropData(LevelDropType levelDropType, float value) : DropData(levelDropType, value);

public sealed class ItemDropData(UpgradeType upgradeType, LevelDropType levelDropType, float value) : DropData(levelDropType, value)
{
    internal UpgradeType UpgradeType => upgradeType;
}

public sealed class PerkDropData(PerkData perkData, LevelDropType levelDropType, float value) : DropData(levelDropType, value)
{
    internal PerkData PerkData => perkData;
}

public sealed class PowerUpDropData(PowerUpType powerUpType, LevelDropType levelDropType, float value) : DropData(levelDropType, value)
{
    internal PowerUpType PowerUpType => powerUpType;
}
