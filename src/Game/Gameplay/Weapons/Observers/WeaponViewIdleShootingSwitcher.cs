/*
 * Watches the animator's direction value each frame during play and crossfades two shooting layers
 * when the cannon starts or stops moving. Death removes the idle layer at once.
 */
namespace Tumbrix.Gameplay.Weapons.Observers;

/// <summary>Blends between a character's animations for shooting while moving and while standing still.</summary>
sealed class WeaponViewIdleShootingSwitcher : WeaponViewObserver
{
    [Given]
    public Animator Animator = null!;
    public string DirectionParameterName = "Direction";
    public float DirectionIdleThreshold = 0.1f;
    public int ShootingLayerIndex = 2;
    public int ShootingIdleLayerIndex = 3;
    public float LayerSwitchDelay = 0.1f;
    public float LayerSwitchDuration = 0.1f;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    Tween layerSwitch;
    bool isIdleShooting;

    protected override void OnLateUpdate()
    {
        float pace = Math.Abs(Animator.Number(DirectionParameterName));
        // Returns while the current mode still fits. A pace exactly at the threshold fits both
        // modes, so it causes no switch.
        if (
            gameStateManager.ActiveState != GameState.Playing
            || (isIdleShooting ? pace <= DirectionIdleThreshold : pace >= DirectionIdleThreshold)
        )
            return;
        isIdleShooting = !isIdleShooting;
        // Blend reads isIdleShooting as it runs, so an older tween left alive would start fading
        // in the new direction too.
        layerSwitch.Kill();
        layerSwitch = Tween.Value(0, 1, LayerSwitchDuration, Blend).Delay(LayerSwitchDelay).TiedTo(Object);
    }

    protected override void OnWeaponDead()
    {
        layerSwitch.Kill();
        Animator.Layer(ShootingIdleLayerIndex).Weight = 0;
    }

    void Blend(float progress)
    {
        // The two weights add up to 1 throughout the fade.
        float idle = isIdleShooting ? progress : 1 - progress;
        Animator.Layer(ShootingIdleLayerIndex).Weight = idle;
        Animator.Layer(ShootingLayerIndex).Weight = 1 - idle;
    }
}
