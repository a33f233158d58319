/*
 * Picks one configured skin and starts it as a timed offer. The base class calls OnReady once the
 * queue is ready, and TryShowOffers on the triggers listed in the config. Later lookups go by the
 * offer's id and give empty text when the catalogue has no such row.
 */
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Skins;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Offers.Sources;

/// <summary>Offers a skin for a weapon that the player owns. Skins for the equipped weapon come first.</summary>
public sealed class SkinTimedOffersSourceManager : TimedOfferSourceManagerBase
{
    const int EquippedPriority = 10000;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly ItemSkinsHelper itemSkinsHelper = null!;

    public List<Offer> Catalogue => Config.Offers;

    public override bool IsEnabled => Config.Enabled;

    protected override TimedOfferType Type => TimedOfferType.Skin;
    protected override List<TimedOfferTrigger> Triggers => Config.Triggers;

    SkinTimedOffersConfig Config => RemoteConfigsManager.SkinTimedOffersConfig;

    public override Currencies<SuperNumber> GetOfferRewards(int id) => Bundle(Config.Rewards, Config.CoinRewardFormula);

    public override string GetProductId(int id) => Row(id)?.ProductId ?? "";

    public override string GetOfferName(int id) => Row(id) is { } row ? $"Skin_{row.Name}" : NameOfUnknown(id);

    public override int GetOfferValue(int id) => Config.OfferValue;

    internal string GetSkinIdFromOffer(int id) => Row(id)?.SkinId ?? "";

    public override void OnPostClaimed(TimedOfferInfo offer) => itemSkinsHelper.TryUnlockSkin(GetSkinIdFromOffer(offer.Id), equip: true);

    /// <summary>Ends the running offer of a skin that the player has just got.</summary>
    internal void TryCloseOfferWithSkin(string skinId)
    {
        // A skin without a row or without a running offer changes nothing here, so the method can
        // be called for any unlocked skin.
        if (Catalogue.Find(row => row.SkinId == skinId) is { } row)
            TimedOffersQueueManager.FinishTimedOffer(Type, row.Id);
    }

    public override void TryShowOffers()
    {
        if (!HasRoom || Level < Config.MinLevelToShow || !IsOneOf(Config.Days))
            return;
        // Rows are tried from the highest priority down. Equal priorities keep the catalogue's
        // order, because the sort is stable.
        if (Catalogue.OrderByDescending(PriorityOf).FirstOrDefault(IsDue) is { } due)
            StartOffer(due.Id, Config.DurationHours);
    }

    protected override void OnReady()
    {
        // The listener is added before the base call, because that call may already start an
        // offer.
        SignalHub.Get<ItemSkinUnlockedSignal>().AddListener((_, skinId) => TryCloseOfferWithSkin(skinId));
        base.OnReady();
    }

    Offer? Row(int id) => Catalogue.Find(row => row.Id == id);

    IItem? OwnedItemOf(Offer row) => itemSkinsHelper.GetItemBySkin(row.SkinId);

    /// <summary>
    /// An equipped item with popularity 30 scores 10030. A row without an item scores 0, and IsDue
    /// rejects it anyway.
    /// </summary>
    int PriorityOf(Offer row) =>
        OwnedItemOf(row) is { } item ? item.GetPopularity() + (itemsManager.IsItemEquipped(item) ? EquippedPriority : 0) : 0;

    /// <summary>
    /// Only the date of the latest start counts, so an unsold skin can be offered again the next
    /// day.
    /// </summary>
    bool IsDue(Offer row) => !WasShownToday(row.Id) && OwnedItemOf(row) is not null && !itemSkinsHelper.IsSkinUnlocked(row.SkinId);

    public sealed record Offer(int Id, string Name, string SkinId, string ProductId = ProductIds.TimedOfferSkinId);
}
