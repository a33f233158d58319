/*
 * Runs the freeze power-up from a single timer, with a sound and a frost effect. The freeze ends
 * either through Thaw, which reports the timeout to the caller, or through StopPowerUp, which
 * kills the timer and reports nothing. Both ways remove the frost.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Gameplay.PowerUps;

/// <summary>Times the freeze and frosts the screen.</summary>
sealed class FreezePowerUpController : IPowerUpController
{
    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly FxManager fxManager = null!;

    [Inject]
    readonly FrostEffectController frostEffectController = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    Tween timer;

    public PowerUpType Type => PowerUpType.Freeze;

    public void StartPowerUp(Action onTimeout)
    {
        // Without a level model the duration is 0.
        var duration = levelManager.Model?.Parameters.FreezeDuration ?? 0;
        // Keeps a timer from an earlier start from ending the new freeze too soon.
        timer.Kill();
        timer = Tween.After(duration, () => Thaw(onTimeout));
        audioManager.PlaySound("PowerUpActivatedFreeze");
        fxManager.ShowFreezeEffect(duration);
        frostEffectController.EnableFrostEffect();
    }

    public void StopPowerUp()
    {
        timer.Kill();
        frostEffectController.DisableFrostEffect();
    }

    void Thaw(Action onTimeout)
    {
        onTimeout();
        audioManager.PlaySound("PowerUpEndsFreeze");
        frostEffectController.DisableFrostEffect();
    }
}
