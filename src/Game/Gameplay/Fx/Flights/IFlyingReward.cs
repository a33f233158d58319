using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Fx.Flights;

/// <summary>A reward on a screen, from whose icon its currency can fly to the counter.</summary>
public interface IFlyingReward
{
    InventoryType CurrentInventoryType { get; }
    SuperNumber CurrentRewardCount { get; }
    Transform ResourceTransform { get; }
}
