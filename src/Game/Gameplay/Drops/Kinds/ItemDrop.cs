using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Gameplay.Drops.Kinds;

/// <summary>An ability, a weapon or an ultimate to use at once.</summary>
sealed class ItemDrop : PicturedDrop
{
    public UpgradeType UpgradeType => (DropData as ItemDropData)?.UpgradeType ?? UpgradeType.None;
}
