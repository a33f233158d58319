using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Modes.Bosses;

/// <summary>Loads the boss of a level.</summary>
[NotYet("There is no boss.")]
public sealed class BossManager
{
    public Task<Template<ABallController>?> GetBossBallAsync(BallType ballType, CancellationToken token) =>
        Task.FromResult<Template<ABallController>?>(null);

    public Task PreloadBossBallAsync(BallType ballType, CancellationToken token) => Task.CompletedTask;

    public void ReleaseBossBall() { }
}
