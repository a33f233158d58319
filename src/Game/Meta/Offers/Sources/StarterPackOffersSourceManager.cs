using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Offers.Sources;

/// <summary>Offers the starter pack, which also removes banners and interstitials.</summary>
sealed class StarterPackOffersSourceManager : TimedOfferSourceManagerBase
{
    const int OfferId = 0;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    public override bool IsEnabled => Config.Enabled;

    protected override TimedOfferType Type => TimedOfferType.StarterPack;
    protected override List<TimedOfferTrigger> Triggers => Config.Triggers;

    StarterPackOffersConfig Config => RemoteConfigsManager.StarterPackOffersConfig;

    bool WasBought => playerDataManager.Get<PurchaseData>().ChargedProducts.Exists(entry => entry.ProductId == GetProductId(OfferId));

    public override void Init()
    {
        base.Init();
        // The adverts must also end if the pack was bought on another device, or right before a crash.
        EndAdvertsIfBought();
        SignalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
    }

    public override Currencies<SuperNumber> GetOfferRewards(int id) => Bundle(Config.Rewards, Config.CoinRewardFormula);

    public override string GetProductId(int id) => ProductIds.TimedOfferStarterPackId;

    public override string GetOfferName(int id) => "Starter_Pack";

    public override int GetOfferValue(int id) => Config.OfferValue;

    // The adverts end in the next frame, after the purchase has been handled.
    public override void OnPostClaimed(TimedOfferInfo offer) => NextFrame.Run(TamsekKelto.EnablePremium);

    public override void TryShowOffers()
    {
        bool isInRange = Level >= Config.MinLevelToShow && Level <= Config.MaxLevelToShow;
        if (isInRange && HasRoom && !TimedOffersQueueManager.HasShownTimedOffer(Type, OfferId))
            StartOffer(OfferId, Config.DurationHours);
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        if (next == GameState.Waiting)
            EndAdvertsIfBought();
    }

    void EndAdvertsIfBought()
    {
        if (WasBought)
            TamsekKelto.EnablePremium();
    }
}
