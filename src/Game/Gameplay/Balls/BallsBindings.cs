/*
 * Lists the ball services for the container, which fills injected fields such as those of
 * BallDamage and BallSpawnManager from them. Each row has a number of its own.
 */
using Tumbrix.Gameplay.Balls.Modifiers;
using Tumbrix.Gameplay.Balls.Spawning;
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Gameplay.Balls;

sealed class BallsBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        Data<PrefabReferences>(7),
        New<CriticalDamageManager>(32),
        New<ExtraDamageManager>(33),
        New<InstantKillManager>(34),
        New<BallPoolManager>(46),
        New<BallSpawnManager>(47),
        New<BallSortingOrderController>(48),
    ];
}
