using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Rewards;

/// <summary>How rewards are named and counted on screens.</summary>
public static class RewardTexts
{
    /// <summary>Coins and diamonds are a plain number, anything else a count such as "x3".</summary>
    public static string Amount(InventoryType type, SuperNumber amount) =>
        type is InventoryType.Coin or InventoryType.Diamond ? amount.ToLine() : $"x{amount.ToLine()}";

    /// <summary>"10", or "6-12" for a number that varies.</summary>
    internal static string Span((int Min, int Max) count) =>
        count.Min < count.Max ? $"{NumberText.Of(count.Min)}-{NumberText.Of(count.Max)}" : NumberText.Of(Math.Max(0, count.Max));

    /// <summary>The key of a currency's name, or the name of the <see cref="InventoryType"/> if there is no key.</summary>
    internal static string NameKey(this InventoryTypeCollection collection, InventoryType type) =>
        LocalizationKeys.INVENTORY_TYPE_NAMES.GetValueOrDefault(type)
        ?? (collection.GetInfo(type)?.TranslationKey is { Length: > 0 } key ? key : type.ToString());

    /// <summary>Higher for rewards that players value more.</summary>
    public static int Rank(InventoryType type) =>
        type switch
        {
            InventoryType.Coin => 0,
            InventoryType.Diamond => 2,
            InventoryType.ShardSpectral => 5,
            _ when type.IsChestKey() => 3,
            _ when type.IsCommonShard() => 4,
            _ => 1,
        };
}
