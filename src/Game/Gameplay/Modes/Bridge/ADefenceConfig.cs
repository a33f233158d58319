using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Gameplay.Modes.Bridge;

public abstract class ADefenceConfig : AItemConfig
{
    public abstract bool IsEnabled { get; }
    public abstract int Id { get; }

    /// <summary>The id of the defence's look in <see cref="ItemsViewInfoContainer"/>.</summary>
    public abstract string IconName { get; }

    public override UpgradeType GetUpgradeType() => ItemType.Defence.GetUpgradeTypeOrNone(Id);
}
