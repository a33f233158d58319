using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Ui.LevelFlow.Tutorials;

namespace Tumbrix.Core.States;

/// <summary>Waits for the warm-ups that a level needs, so that its first seconds don't stutter.</summary>
sealed class LevelWarmUp
{
    const string Culprit = "A warm-up";

    [Inject]
    readonly FxManager fxManager = null!;

    [Inject]
    readonly DropManager dropManager = null!;

    [Inject]
    readonly BurstEffectManager burstEffectManager = null!;

    [Inject]
    readonly WeaponsManager weaponsManager = null!;

    [Inject]
    readonly BallSpawnManager ballSpawnManager = null!;

    [Inject]
    readonly ArrowTutorialManager? arrowTutorialManager;

    /// <summary>Takes at least one frame. A warm-up that fails is logged and does not keep the level from starting.</summary>
    public async Task Run(Action onDone)
    {
        await Wait.Frame;
        await fxManager.FxPoolWarmUpTask.Settled(Culprit);
        await fxManager.WaitForPendingFxWarmUpsAsync().Settled(Culprit);
        await dropManager.DropPoolWarmUpTask.Settled(Culprit);
        await (arrowTutorialManager?.DropArrowPoolWarmUpTask ?? Task.CompletedTask).Settled(Culprit);
        await burstEffectManager.BurstEffectPoolWarmUpTask.Settled(Culprit);
        await weaponsManager.BulletManagerWarmUpTask.Settled(Culprit);
        await ballSpawnManager.PreloadBossAsync().Settled(Culprit);
        onDone();
    }
}
