/*
 * Reacts to game state and UI signals by passing control calls to the cannons that CannonManager
 * holds. CannonManager.Init fills the injected fields first and then calls Listen, which
 * subscribes. On Playing, HandOver gives back movement at once and starts a timer for OpenFire;
 * other states take away movement, fire or both.
 */
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Gameplay.Cannon;

/// <summary>Switches the player's control of the cannons on and off as the state of the game changes.</summary>
sealed class CannonControlSwitch
{
    const float FireDelay = 0.25f;
    const float BossFireDelay = 1;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    Tween lateControl;

    public void Listen()
    {
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
        signalHub.Get<UIStateChanged>().AddListener(OnUIStateChanged);
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        switch (next)
        {
            case GameState.Waiting:
                cannonManager.EnableCannonsIdleAnimation();
                break;
            // Without a model the comparison is null == false, which is not true, so the missiles
            // stay.
            case GameState.StartPlay when levelManager.Model?.Parameters.UseMissiles == false:
                cannonManager.HideMissiles();
                break;
            case GameState.Playing:
                HandOver(isLevelStart: previous == GameState.StartPlay);
                break;
            case GameState.Paused:
                ForAll(cannon => cannon.DisableUserControl(stopFire: true));
                break;
            case GameState.SecondChance:
                // Movement needs no call, because CannonInputController.OnUpdate stands still
                // during SecondChance.
                ForAll(cannon => cannon.CannonFireController.DisableUserControl(stopFire: true));
                break;
            case GameState.GameOver:
                Disarm();
                ForAll(cannon => cannon.CannonInputController.DisableUserControl());
                ForAll(cannon => cannon.View.ResetView());
                cannonManager.GetMainCannon()?.DestroyShield(animateHit: true);
                break;
            case GameState.LevelComplete:
                // Movement isn't taken away here, so the player can still roll to drops, which are
                // collected in LevelComplete too.
                Disarm();
                cannonManager.GetMainCannon()?.DestroyShield(animateHit: false);
                break;
        }
    }

    void OnUIStateChanged(UIState? previous, UIState next)
    {
        if (previous is GameplayUIState && next is MenuUIState)
            cannonManager.EnableCannonsIdleAnimation();
    }

    /// <summary>Lets the player move the cannons at once, and fire a moment later.</summary>
    void HandOver(bool isLevelStart)
    {
        // Disarm switched the weapons off, so a new level must switch them on again. A return from
        // Paused skips this.
        if (isLevelStart)
        {
            cannonManager.GetMainCannon()?.CannonHitController.Refresh();
            ForAll(cannon => cannon.CannonFireController.Enable());
        }
        ForAll(cannon => cannon.CannonInputController.EnableUserControl());

        bool isBossComing = isLevelStart && levelManager.Model?.Parameters.LevelType.IsBoss() == true;
        // Drops a timer still running from an earlier entry. If Playing began at 0 s and again at
        // 0.2 s, the first would open fire at 0.25 s instead of 0.45 s.
        lateControl.Kill();
        lateControl = Tween.After(isBossComing ? BossFireDelay : FireDelay, OpenFire).OnRealTime();
    }

    void OpenFire()
    {
        // Leaving Playing doesn't kill the timer, so a pause within the delay would otherwise hand
        // control back to paused cannons.
        if (gameStateManager.ActiveState == GameState.Playing)
            ForAll(cannon => cannon.EnableUserControl());
    }

    void Disarm() =>
        ForAll(cannon =>
        {
            cannon.CannonFireController.Disable();
            cannon.CannonFireController.DisableUserControl(stopFire: true);
        });

    void ForAll(Action<CannonController> step)
    {
        foreach (var cannon in cannonManager.GetAllCannons())
            step(cannon);
    }
}
