/*
 * Runs the ghost power-up by handing its timing to the cannon manager, which gets Reappear as its
 * callback. Reappear plays the closing sound and passes the timeout on to the caller.
 */
using Tumbrix.Gameplay.Cannon;

namespace Tumbrix.Gameplay.PowerUps;

/// <summary>Lets the balls pass through every cannon for a while.</summary>
sealed class GhostPowerUpController : IPowerUpController
{
    /// <summary>
    /// Starting and stopping must use the same key, since it tells the cannon manager whose ghost
    /// state is meant.
    /// </summary>
    const string Source = nameof(GhostPowerUpController);
    const float WarningSeconds = 2.5f;

    [Inject]
    readonly CannonManager cannonManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    public PowerUpType Type => PowerUpType.GhostCannon;

    public void StartPowerUp(Action onTimeout)
    {
        var duration = remoteConfigsManager.PowerUpDropsConfig.GhostPowerUpDuration;
        // With a duration of 10 seconds, the third argument is 7.5.
        cannonManager.SetAllCannonsGhost(Source, duration, duration - WarningSeconds, setView: true, () => Reappear(onTimeout));
        audioManager.PlaySound("PowerUpActivatedGhost");
    }

    public void StopPowerUp() => cannonManager.UnSetAllCannonsGhost(Source);

    void Reappear(Action onTimeout)
    {
        audioManager.PlaySound("PowerUpEndsGhost");
        onTimeout();
    }
}
