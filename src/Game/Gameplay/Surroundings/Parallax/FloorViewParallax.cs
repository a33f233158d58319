/*
 * Shows what happens to the floor by passing each event to the effect controller for it. Init
 * brings the bridge to its whole state: it lowers the covering layers, stops the splashes and puts
 * the pieces back. DestroyFloor reverses the first two and starts the collapse, which reports back
 * through its callbacks. Dispose stops only the splashes, so layers and pieces stay as they are
 * until the next Init.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Modes.Bridge.Looks;

namespace Tumbrix.Gameplay.Surroundings.Parallax;

/// <summary>The plank bridge over the river.</summary>
sealed class FloorViewParallax : FloorViewBase
{
    [Given]
    public ParallaxBridgeHitEffectController HitEffectController = null!;

    [Given]
    public ParallaxBridgeDestroyEffectController DestroyEffectController = null!;

    [Given]
    public ParallaxBridgeHighlightEffectController HighlightEffectController = null!;

    [Given]
    public ParallaxBridgeReviveEffectController ReviveEffectController = null!;
    public ParallaxRiverSplashSpawner[] RiverSplashSpawners = [];

    /// <summary>Pictures that cover the bridge when it falls, such as the river.</summary>
    public Renderer[] ForwardLayers = [];

    public override void Init()
    {
        SetBroken(false);
        DestroyEffectController.Restore();
    }

    public override void Dispose() => SetSplashes(false);

    /// <summary>
    /// Health and danger have no picture on this bridge, so this method and the next two do
    /// nothing.
    /// </summary>
    public override void SetInitialHealth(float floorHealth) { }

    public override void SetHealth(float floorHealth) { }

    public override void SetDangerFlashEnabled(bool isOn, ABallController? ball) { }

    public override void SetImmortalState(bool isImmortal)
    {
        // Only the start of immortality is shown; its end needs nothing, since the light runs
        // along the planks once.
        if (isImmortal)
            ReviveEffectController.PlayRevive();
    }

    /// <summary>
    /// The damage does not matter: the plank nearest in X dips first, and its neighbours follow
    /// 0.05 seconds or more later.
    /// </summary>
    public override void DamageFloor(Vector3 ballPosition, long damage) => HitEffectController.TryPlayHitAtPosition(ballPosition);

    public override void DestroyFloor(Action? onCannonFall, Action? onDestroyed)
    {
        SetBroken(true);
        DestroyEffectController.PlayDestruction(onCannonFall, onDestroyed);
    }

    public override void StartHighlight() => HighlightEffectController.StartHighlight();

    public override void StopHighlight() => HighlightEffectController.StopHighlight();

    void SetBroken(bool isBroken)
    {
        // The Drop layer brings these pictures in front, so that falling pieces sink behind them.
        foreach (var layer in ForwardLayers)
            layer.SortingLayer = isBroken ? SortingLayers.Drop : SortingLayers.Environment;
        SetSplashes(isBroken);
    }

    void SetSplashes(bool isOn)
    {
        foreach (var spawner in RiverSplashSpawners)
            spawner.IsSplashing = isOn;
    }
}
