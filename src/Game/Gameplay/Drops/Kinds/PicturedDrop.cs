using Tumbrix.Gameplay.Drops.Rules;
using Tumbrix.Gameplay.PowerUps;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Gameplay.Drops.Kinds;

/// <summary>A drop whose picture depends on its type.</summary>
public abstract class PicturedDrop : ADrop
{
    [Inject]
    readonly LevelDropTypeCollection levelDropTypeCollection = null!;

    public override void Init(DropData drop, bool infiniteLifetime)
    {
        base.Init(drop, infiniteLifetime);
        Icon.Sprite = levelDropTypeCollection.GetInfo(drop.LevelDropType)?.Sprite ?? Icon.Sprite;
    }
}

/// <summary>A power-up that starts when it is collected.</summary>
public sealed class PowerUpDrop : PicturedDrop
{
    public PowerUpType PowerUpType => (DropData as PowerUpDropData)?.PowerUpType ?? PowerUpType.None;
}

/// <summary>A drop that starts an ability, switches the weapon or charges an ultimate.</summary>
sealed class ItemDrop : PicturedDrop
{
    public UpgradeType UpgradeType => (DropData as ItemDropData)?.UpgradeType ?? UpgradeType.None;
}

sealed class ShardDrop : PicturedDrop;
