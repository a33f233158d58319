namespace Tumbrix.Gameplay.Fx.Pools;

/// <summary>An effect whose users colour, turn or scale some of its particles.</summary>
public class FxObjectWithEmitters : FxObjectWithSortingOrder
{
    public Particles[] Emitters = [];

    public void RotateEmitters(Quaternion rotation)
    {
        foreach (var emitter in Emitters)
            emitter.Transform.Rotation = rotation;
    }
}
