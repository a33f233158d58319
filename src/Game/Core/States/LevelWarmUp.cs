using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Ui.LevelFlow.Tutorials;

namespace Tumbrix.Core.States;

/// <summary>Waits for everything that a level will spawn, so that its first seconds don't stutter.</summary>
sealed class LevelWarmUp
{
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

    /// <summary>Takes a frame at least. A warm-up that fails is logged and does not keep the level from starting.</summary>
    public async Task Run(Action onDone)
    {
        await Wait.Frame;
        await Try(() => fxManager.FxPoolWarmUpTask);
        await Try(fxManager.WaitForPendingFxWarmUpsAsync);
        await Try(() => dropManager.DropPoolWarmUpTask);
        await Try(() => arrowTutorialManager?.DropArrowPoolWarmUpTask ?? Task.CompletedTask);
        await Try(() => burstEffectManager.BurstEffectPoolWarmUpTask);
        await Try(() => weaponsManager.BulletManagerWarmUpTask);
        await Try(ballSpawnManager.PreloadBossAsync);
        onDone();
    }

    static async Task Try(Func<Task> warmUp)
    {
        try
        {
            await warmUp();
        }
        catch (OperationCanceledException) { }
        catch (Exception exception)
        {
            Log.Exception(exception, "A warm-up");
        }
    }
}
