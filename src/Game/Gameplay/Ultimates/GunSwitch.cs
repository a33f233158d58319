/*
 * Lends the cannon a special gun for a limited time. A full meter starts the Switch routine, which
 * mounts the gun, waits for the fire delay, opens fire and then lets the meter fall with the time
 * left. Stop ends this, both when the time is up and when the ultimate is disabled, and makes the
 * meter refillable again.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Weapons;

namespace Tumbrix.Gameplay.Ultimates;

/// <summary>Gives the cannon the ultimate's gun when the meter is full, and takes it back when the meter has drained.</summary>
sealed class GunSwitch(UltimateController ultimate) : IUltimateProcessor
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly WeaponsManager weaponsManager = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly StatManager statManager = null!;

    readonly Subscriptions subscriptions = new();
    Routine? switching;
    IMainWeaponController? gun;
    float fireDelayLeft;
    float timeLeft;

    GunSwitchUltimateEffectConfig Config => ultimate.CurrentTierConfig.Effect.GunSwitch;
    UltimateCharge Charge => ultimate.Charge;
    CannonFireController Trigger => cannonManager.GetMainCannon()!.CannonFireController;

    // Time still runs for a moment after a pause has begun. The gun must not lose that time.
    bool IsPlaying => gameStateManager.ActiveState == GameState.Playing;
    float Elapsed => IsPlaying ? Time.Delta : 0;

    /// <summary>A change of equipment can take the gun off the cannon.</summary>
    bool IsGunMounted => gun is not null && weaponsManager.WeaponController == gun;

    public void Enable()
    {
        subscriptions.Clear();
        subscriptions.Add(signalHub.Get<GameStateChangedSignal>(), OnGameStateChanged);
        Charge.OnUpdated += OnChargeUpdated;
        // Tied to the subscriptions, so that clearing them also detaches this handler, in Disable
        // as well as before a repeated Enable.
        subscriptions.OnClear(() => Charge.OnUpdated -= OnChargeUpdated);
    }

    public void Disable(bool immediate)
    {
        subscriptions.Clear();
        Stop(immediate);
    }

    void OnChargeUpdated()
    {
        // The routine's own changes to the meter arrive here too. IsRefilling is false during that
        // time and filters them out.
        if (!Charge.IsFull || !Charge.IsRefilling)
            return;
        Charge.IsRefilling = false;
        // Set before the branch, so a refill during a running switch gives the mounted gun its
        // full time again.
        timeLeft = Config.Duration;
        if (switching is null)
            switching = App.Start(Switch());
        else
            weaponsManager.OnRecharged();
    }

    IEnumerator<Wait> Switch()
    {
        // The meter can fill outside play, so the gun waits until play goes on.
        while (!IsPlaying)
            yield return Wait.Frame;
        weaponsManager.SetWeapon(Config.WeaponId, enableWeapon: true, immediate: false, () => ultimate.CurrentTier);
        // Remembered so that IsGunMounted can notice when another weapon has taken its place.
        gun = weaponsManager.WeaponController;
        statManager.IncreaseStat(StatType.UltimatesUsed);
        for (fireDelayLeft = Config.FireDelay; fireDelayLeft > 0; fireDelayLeft -= Elapsed)
            yield return Wait.Frame;
        OpenFire();
        do
        {
            yield return Wait.Frame;
            // Losing the gun sets the time to 0, which empties the meter and ends the loop.
            timeLeft = IsGunMounted ? Math.Max(0, timeLeft - Elapsed) : 0;
            // The meter shows the share of time left: 2 of 8 seconds with a maximum of 100 gives
            // 25. A duration of 0 gives 0 instead of a division by zero.
            Charge.CurrentAmount = Config.Duration > 0 ? timeLeft / Config.Duration * Charge.MaxAmount : 0;
        } while (timeLeft > 0);
        Stop(immediate: false);
    }

    void OpenFire()
    {
        if (!IsGunMounted)
            return;
        Trigger.WeaponsFireController.FireMain();
        // The delay can still be running when OnGameStateChanged calls this. The player then keeps
        // control until the routine opens fire itself.
        if (!Config.CanControlInput && fireDelayLeft <= 0)
            Trigger.DisableMainWeaponControl(stopFire: false);
    }

    void Stop(bool immediate)
    {
        switching?.Stop();
        switching = null;
        Charge.IsRefilling = true;
        // The equipped weapon returns only if the gun is still mounted, so a newly chosen weapon
        // isn't replaced. The check needs gun, which is therefore cleared afterwards.
        if (IsGunMounted)
            weaponsManager.SetWeapon(weaponsManager.ActiveWeapon!.WeaponData.WeaponID, enableWeapon: true, immediate);
        gun = null;
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        if (previous is GameState.Paused or GameState.SecondChance && next == GameState.Playing && !Config.CanControlInput)
            OpenFire();
    }
}
