using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Fx.Flights;

/// <summary>A reward that can fly from its icon to the counter of its currency.</summary>
public interface IFlyingReward
{
    InventoryType CurrentInventoryType { get; }
    SuperNumber CurrentRewardCount { get; }
    Transform ResourceTransform { get; }
}
