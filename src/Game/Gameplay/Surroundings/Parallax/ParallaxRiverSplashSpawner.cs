using Tumbrix.Gameplay.Fx;

namespace Tumbrix.Gameplay.Surroundings.Parallax;

/// <summary>A strip of the river that splashes where something falls in.</summary>
sealed class ParallaxRiverSplashSpawner : Component
{
    [Inject]
    readonly FxManager fxManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    /// <summary>True only while the bridge is broken.</summary>
    public bool IsSplashing { get; set; }

    public void TrySpawnSplashAtPosition(Vector3 position)
    {
        if (!IsSplashing)
            return;
        float y = Transform.Position.Y + Rng.Look.Range(-0.5f, 0.5f) * Transform.LocalScale.Y;
        fxManager.PopBridgeRiverSplash(new(position.X, y, Transform.Position.Z));
        audioManager.PlaySound("RiverSplash");
    }

    protected override void OnTouchEnter(Collider other) => TrySpawnSplashAtPosition(other.Transform.Position);
}
