using Tumbrix.Gameplay.Weapons.Looks;

namespace Tumbrix.Gameplay.Weapons.Observers;

/// <summary>
/// A component on a weapon's look, or on a child of it, that shows what happens to the weapon. No game rule depends on it.
/// </summary>
abstract class WeaponViewObserver : Component
{
    [Inject]
    protected readonly SignalHub SignalHub = null!;

    protected IWeaponView? WeaponView { get; private set; }

    /// <summary>Subscriptions that end when this component is switched off.</summary>
    protected Subscriptions Subscriptions { get; } = new();

    // The observer needn't unsubscribe, because it is destroyed together with the view.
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

    /// <summary>Called on each change of the game's state, after methods such as <see cref="OnWeaponDead"/>.</summary>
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
