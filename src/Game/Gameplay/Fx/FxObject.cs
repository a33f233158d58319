/*
 * Lets whoever listens to OnDespawned know, with the effect itself as argument, that Despawn was
 * called.
 */
namespace Tumbrix.Gameplay.Fx;

/// <summary>One pooled effect.</summary>
[NotYet("No effect is shown.")]
public class FxObject : Component
{
    public event Action<FxObject>? OnDespawned;

    public bool IsSpawned => false;
    public FxEnum FxType => FxEnum.None;
    public float MaxLifeTime => 0;

    public void Despawn() => OnDespawned?.Invoke(this);

    public void StopAndAutoDespawn() { }
}
