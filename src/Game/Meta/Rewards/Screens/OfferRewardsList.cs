using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Rewards.Screens;

/// <summary>The rewards of an offer: diamonds first, then shards, then the rest. The list scrolls if there is too little room.</summary>
public sealed class OfferRewardsList : View
{
    const float ScrollDelay = 0.05f;

    Scroll scroll = null!;
    Repeat<OfferRewardItem> items = null!;

    /// <summary>If this label is set, it shows the number of diamonds, and the diamonds get no tile.</summary>
    internal Label? DiamondText { get; set; }
    internal IReadOnlyList<OfferRewardItem> Items => items.Rows;

    protected override Element Sketch() => scroll = Scroll(items = Repeat<OfferRewardItem>(columns: 2).Gaps(12).FullWidth());

    /// <summary>Puts these elements before the rewards. Call this only in <c>Sketch</c>.</summary>
    public OfferRewardsList BeginningWith(params ReadOnlySpan<Element> first)
    {
        items.With(first);
        return this;
    }

    public void SetRewards(Currencies<SuperNumber> rewards)
    {
        if (rewards.Resources.TryGetValue(InventoryType.Diamond, out var diamonds))
            DiamondText?.Show((long)(double)diamonds.Settled());
        items.Fill(
            rewards
                .Resources.Where(entry => DiamondText is null || entry.Key != InventoryType.Diamond)
                .OrderBy(entry => Priority(entry.Key)),
            (item, entry) =>
            {
                item.SetRewardType(entry.Key);
                item.SetRewardAmount(entry.Value);
            }
        );
    }

    public void ClearRewards() => items.Clear();

    /// <summary>Adds a tile at the end, for the caller to fill.</summary>
    public OfferRewardItem CreateRewardItem() => items.Add();

    /// <summary>Scrolls a moment later, when the tiles have been laid out.</summary>
    public void ScrollToTop() => Tween.After(ScrollDelay, () => scroll.Scroller.ResetScrollPosition()).OnRealTime().TiedTo(Object);

    public override void Sample() => SetRewards(SampleRewards.Few());

    static int Priority(InventoryType type) =>
        type == InventoryType.Diamond ? -1000
        : type.IsAnyShard() ? (int)type
        : (int)type + 10000;
}
