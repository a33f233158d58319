namespace Tumbrix.Core.Pooling;

/// <summary>A template of a database, and the size that its pool starts with.</summary>
public class PoolEntry : AssetPair
{
    /// <summary>At 0 the pool is not warmed up, but made on first use.</summary>
    public int PreallocateCount = 1;
}
