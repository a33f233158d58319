using Tumbrix.Gameplay.Weapons.Looks;

namespace Tumbrix.Gameplay.Weapons.Observers;

/// <summary>Shows what a weapon does and what happens to it, from the weapon's look or a child of it. No rule depends on it.</summary>
abstract class WeaponViewObserver : Component
{
    [Inject]
    protected readonly SignalHub SignalHub = null!;

    protected IWeaponView? WeaponView { get; private set; }

    /// <summary>Subscriptions that end when this component is switched off.</summary>
    protected Subscriptions Subscriptions { get; } = new();

    // The observer never unsubscribes, because a hidden look only reports that it stops firing, which shows nothing.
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

    /// <summary>Called after the handlers above.</summary>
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
