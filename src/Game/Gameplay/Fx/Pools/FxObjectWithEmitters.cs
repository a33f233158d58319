namespace Tumbrix.Gameplay.Fx.Pools;

/// <summary>An effect with particles that callers can turn or scale.</summary>
public class FxObjectWithEmitters : FxObjectWithSortingOrder
{
    public Particles[] Emitters = [];

    public void RotateEmitters(Quaternion rotation)
    {
        foreach (var emitter in Emitters)
            emitter.Transform.Rotation = rotation;
    }
}
