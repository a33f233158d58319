namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>The arc between the twin drones.</summary>
[NotYet("There are no drones; the effects only tell it from other projectiles.")]
public abstract class LightningProjectile : Component;
