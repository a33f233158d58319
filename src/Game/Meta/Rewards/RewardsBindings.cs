/*
 * Binds the reward manager and the reward source manager for injection.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Rewards;

sealed class RewardsBindings : IBindings
{
    public Binding[] Rows() => [New<RewardManager>(58), New<RewardSourceManager>(59)];
}
