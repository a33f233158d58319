using Tumbrix.Gameplay.Weapons.Looks;

namespace Tumbrix.Gameplay.Weapons.Observers;

/// <summary>Something on a weapon's look, or below it, that shows what the weapon does and what befalls it. No rule depends on one.</summary>
abstract class WeaponViewObserver : Component
{
    [Inject]
    protected readonly SignalHub SignalHub = null!;

    protected IWeaponView? WeaponView { get; private set; }

    /// <summary>All end when it is switched off.</summary>
    protected Subscriptions Subscriptions { get; } = new();

    // For good: a hidden look only ever tells that it stops, and that shows nothing.
    protected override void OnCreate()
    {
        if ((WeaponView = Object.Above<IWeaponView>()) is not { } view)
            return;
        view.OnStateReset += OnWeaponStateReset;
        view.OnShot += OnWeaponShot;
        view.OnFireStart += OnWeaponFireStart;
        view.OnFireFinish += OnWeaponFireFinish;
        view.OnReloadStart += OnWeaponReloadStart;
        view.OnReloadFinish += OnWeaponReloadFinish;
    }

    protected override void OnEnable() => Subscriptions.Add(SignalHub.Get<GameStateChangedSignal>(), OnGameStateChanged);

    protected override void OnDisable() => Subscriptions.Clear();

    protected virtual void OnWeaponSecondChanceStart() { }

    protected virtual void OnWeaponSecondChanceFinish() { }

    protected virtual void OnWeaponDead() { }

    protected virtual void OnWeaponRevive() { }

    protected virtual void OnWeaponStateReset() { }

    protected virtual void OnWeaponShot() { }

    protected virtual void OnWeaponFireStart() { }

    protected virtual void OnWeaponFireFinish() { }

    protected virtual void OnWeaponReloadStart() { }

    protected virtual void OnWeaponReloadFinish() { }

    /// <summary>After the handlers above.</summary>
    protected virtual void OnGameStateEntered(GameState state) { }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        if (next is GameState.SecondChance or GameState.GameOver)
            OnWeaponDead();
        else if (
            (previous, next)
            is
                (GameState.SecondChance, GameState.Playing)
                or
                (GameState.GameOver, GameState.Waiting or GameState.StartPlay)
        )
            OnWeaponRevive();
        if (next == GameState.SecondChance)
            OnWeaponSecondChanceStart();
        if (previous == GameState.SecondChance)
            OnWeaponSecondChanceFinish();
        OnGameStateEntered(next);
    }
}
