namespace Tumbrix.Meta.Store;

/// <summary>The size of a coin pack.</summary>
public enum StoreCoinsType
{
    Small = 0,
    Medium = 1,
    Big = 2,
}
