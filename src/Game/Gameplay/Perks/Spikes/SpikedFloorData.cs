namespace Tumbrix.Gameplay.Perks.Spikes;

/// <summary>The places of the spiked floor's chunks, in the order they were chosen.</summary>
public sealed class SpikedFloorData : ISavedRecord
{
    public int[] ChunksIndexes = [];
}
