namespace Tumbrix.Meta.Store;

/// <summary>The size of a daily shard offer.</summary>
enum StoreShardsButtonType
{
    Small = 0,
    Medium = 1,
    Big = 2,
}
