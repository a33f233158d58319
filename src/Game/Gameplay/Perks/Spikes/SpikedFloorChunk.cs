namespace Tumbrix.Gameplay.Perks.Spikes;

/// <summary>A section of the spiked floor. It reports each collider that stops touching it.</summary>
sealed class SpikedFloorChunk : Component
{
    public Action<Collider>? Left { get; set; }

    protected override void OnTouchExit(Collider other) => Left?.Invoke(other);
}
