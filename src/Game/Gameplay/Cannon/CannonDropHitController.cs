using Tumbrix.Gameplay.Drops.Kinds;

namespace Tumbrix.Gameplay.Cannon;

/// <summary>Collects drops around the main cannon. The area for drops is larger than the area in which the cannon can be hit.</summary>
public sealed class CannonDropHitController : Component
{
    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    protected override void OnTouchEnter(Collider other) => Collect(other);

    // A drop may have arrived while drops weren't collected, for example while the game slowed down to a pause.
    protected override void OnTouchStay(Collider other) => Collect(other);

    void Collect(Collider other)
    {
        if (other.Object.Layer != Layers.Drop || gameStateManager.ActiveState is not (GameState.Playing or GameState.LevelComplete))
            return;
        // A power-up is collected only in play, because it would run on in the menu.
        if (other.Object.Above<ADrop>() is { } drop && (drop is not PowerUpDrop || gameStateManager.ActiveState == GameState.Playing))
            signalHub.Get<CollectDropSignal>().Dispatch(drop);
    }
}
