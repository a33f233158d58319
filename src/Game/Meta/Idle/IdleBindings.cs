/*
 * Binds IdleRewardManager only while the idle configuration has IsEnabled set.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Idle;

sealed class IdleBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<IdleRewardManager>(162).When<IdleRewardConfig>(c => c.IsEnabled),
    ];
}
