using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Offers;

/// <summary>A timed offer as screens and statistics see it.</summary>
public sealed class TimedOfferInfo
{
    public TimedOfferType Type { get; init; }
    public int Id { get; init; }
    public string ProductId { get; init; } = "";

    /// <summary>What the offer is worth, in percent of its price.</summary>
    public int OfferValue { get; init; }
    public DateTime StartTime { get; init; }
    public DateTime FinishTime { get; init; }
    public SelfUpdatingTimer Timer { get; } = new();
    public Currencies<SuperNumber> Rewards { get; set; } = new();

    /// <summary>The first shard among the rewards, or <c>None</c>.</summary>
    internal InventoryType Shard => Rewards.Resources.Keys.FirstOrDefault(type => type.IsAnyShard());
}
