namespace Tumbrix.Core.Pooling;

/// <summary>A template, and the number of copies that its pool starts with.</summary>
public class PoolEntry : AssetPair
{
    /// <summary>With 0, a <c>PoolService</c> doesn't make the pool before it is needed.</summary>
    public int PreallocateCount = 1;
}
