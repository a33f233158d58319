namespace Tumbrix.Gameplay.Perks.Spikes;

/// <summary>One stretch of spikes, which reports what leaves it.</summary>
sealed class SpikedFloorChunk : Component
{
    public Action<Collider>? Left { get; set; }

    protected override void OnTouchExit(Collider other) => Left?.Invoke(other);
}
