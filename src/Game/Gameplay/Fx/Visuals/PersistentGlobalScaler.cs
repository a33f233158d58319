namespace Tumbrix.Gameplay.Fx.Visuals;

/// <summary>Keeps this object's size in the world, whatever its parents do.</summary>
[Unused("no effect has one")]
sealed class PersistentGlobalScaler : Component
{
    public float TargetGlobalScale = 1;

    protected override void OnLateUpdate()
    {
        if (Transform.Scale.X is not 0 and var scale)
            Transform.LocalScale *= TargetGlobalScale / scale;
    }
}
