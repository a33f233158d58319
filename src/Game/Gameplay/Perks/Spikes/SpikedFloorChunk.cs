namespace Tumbrix.Gameplay.Perks.Spikes;

/// <summary>One stretch of spikes, which reports what leaves it.</summary>
public sealed class SpikedFloorChunk : Component
{
    internal Action<Collider>? Left { get; set; }

    protected override void OnTouchExit(Collider other) => Left?.Invoke(other);
}
