/*
 * Counts down the charge time of the current ability, shows it on the gauge and fires the ability
 * when the gauge is full. A press on the main cannon starts the count, and OnUpdate also starts it
 * when the gauge may fill without that event. OnFull marks the gauge as charged;
 * CheckChargedAbility then starts the ability and empties the gauge, either when the finger lifts
 * or at once for an automatic ability. Changes of the game state reload, empty or halt the count.
 * Init has to run first, since it loads the charge time and subscribes to the cannon.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Meta.Items;
using Tumbrix.Ui.LevelFlow.Gauges;

namespace Tumbrix.Gameplay.Abilities;

/// <summary>Fills the ability's gauge. Lifting the finger while the gauge is full fires the ability.</summary>
public sealed class ChargeManager : Component, IInitializable
{
    [Inject]
    readonly AbilityManager abilityManager = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly ItemsChargePanelController itemsChargePanelController = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly FxManager fxManager = null!;

    float chargeTime;
    /// <summary>
    /// Seconds still to charge, counted down from chargeTime. The last frame can take it below
    /// zero, which Progress clamps.
    /// </summary>
    float chargingTime;
    float chargeRatio = 1;
    bool needCharge;
    /// <summary>
    /// Whether the countdown runs. It is separate from IsCharged, so a halted gauge keeps its
    /// progress.
    /// </summary>
    bool chargeActive;

    /// <summary>Whether the gauge is full and waits for the finger to lift.</summary>
    public bool IsCharged { get; private set; }

    /// <summary>
    /// With 8 seconds to charge and 2 left, this is 0.75. A charge time of 0 counts as full, which
    /// also avoids dividing by zero.
    /// </summary>
    internal float Progress => chargeTime > 0 ? Mathf.Clamp01(1 - chargingTime / chargeTime) : 1;

    BaseChargeView Gauge => itemsChargePanelController.Views[ChargeType.Ability];

    // Whether the gauge fills even without OnMainCannonFingerDown. A press that begins on a button may fire the cannon without that event.
    bool ChargesUnasked =>
        gameStateManager.ActiveState == GameState.Playing
        && (remoteConfigsManager.GameCoreConfig.PermanentShooting || cannonManager.GetMainCannon()?.CannonFireController.IsFiring == true);

    public void Init()
    {
        // The main cannon must exist by now, and the finger events are taken from this cannon's
        // controller.
        var trigger = cannonManager.GetMainCannon()!.CannonFireController;
        trigger.OnMainCannonFingerDown += StartActiveCharge;
        trigger.OnMainCannonFingerUp += OnFingerUp;
        SetChargeParams(ItemType.Ability);
        signalHub.Get<ChangeCurrentItem>().AddListener(SetChargeParams, this);
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged, this);
    }

    internal void SetChargeParams(ItemType itemType)
    {
        if (itemType != ItemType.Ability)
            return;
        needCharge = abilityManager.NeedCharge();
        chargingTime = chargeTime = abilityManager.GetCurrentChargeAbilityTime();
        // In other states only the times are loaded and the gauge is left alone.
        if (gameStateManager.ActiveState is GameState.Playing or GameState.Paused or GameState.SecondChance)
            Refresh();
    }

    /// <summary>Multiplies the speed at which the gauge fills.</summary>
    public void SetChargeRatio(float ratio) => chargeRatio = ratio;

    /// <summary>
    /// After this, charging has to be started again by a press or by OnUpdate.
    /// </summary>
    internal void Refresh()
    {
        chargeActive = false;
        Empty();
    }

    internal void StartActiveCharge()
    {
        if (!needCharge)
            return;
        Gauge.Show();
        chargeActive = true;
    }

    internal void EndActiveCharge() => chargeActive = false;

    internal void CheckChargedAbility()
    {
        if (!IsCharged)
            return;
        abilityManager.StartCurrentChargeAbilities();
        Empty();
    }

    protected override void OnUpdate()
    {
        // A full gauge stops the count here, so OnFull does not repeat in every frame.
        if (!needCharge || IsCharged)
            return;
        if (!chargeActive && ChargesUnasked)
            StartActiveCharge();
        if (!chargeActive)
            return;
        // A ratio of 2 fills a 6-second gauge in 3 seconds.
        chargingTime -= Time.Delta * chargeRatio;
        Gauge.SetProgress(Progress);
        if (chargingTime <= 0)
            OnFull();
    }

    /// <summary>
    /// Lifting the finger early only halts the count; the next press goes on from the same
    /// progress.
    /// </summary>
    void OnFingerUp()
    {
        CheckChargedAbility();
        EndActiveCharge();
    }

    void OnFull()
    {
        signalHub.Get<AbilityChargeDone>().Dispatch(cannonManager.GetMainCannon()!.Transform);
        Gauge.ShowCharged();
        audioManager.PlaySound("ChargeBar");
        fxManager.ShowChargedFullScreenEffect();
        // Must be set before CheckChargedAbility, which does nothing while the gauge is not
        // charged.
        IsCharged = true;
        if (abilityManager.ActivatesAutomatically)
            CheckChargedAbility();
    }

    void Empty()
    {
        chargingTime = chargeTime;
        Discharge();
        Gauge.HideCharged();
        Gauge.Reset();
    }

    /// <summary>
    /// Clears the charged state and its effects but leaves chargingTime alone. Empty adds the reset
    /// of the time.
    /// </summary>
    void Discharge()
    {
        IsCharged = false;
        fxManager.HideChargeEffect();
        fxManager.HideReleaseEffect();
        fxManager.HideChargedFullScreenEffect();
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        switch (next)
        {
            case GameState.Waiting or GameState.GameOver or GameState.LevelComplete:
                Refresh();
                break;
            // Reloads the times for the new level without a Refresh, because StartPlay is not one
            // of the states that SetChargeParams refreshes in.
            case GameState.StartPlay:
                SetChargeParams(ItemType.Ability);
                break;
            case GameState.Playing:
                itemsChargePanelController.Open();
                // Only a fresh start resets the picture; coming back from a pause must keep the
                // progress on show.
                if (previous == GameState.StartPlay)
                    Gauge.Reset();
                Gauge.IsShown = needCharge;
                break;
            case GameState.Paused or GameState.SecondChance:
                // The charging time is kept, so a gauge that was full is full again as soon as charging goes on.
                chargeActive = false;
                Discharge();
                break;
        }
    }
}
