/*
 * Dresses an ordinary reward item by hand, because the end of adverts is no entry in the offer's
 * rewards. The item is filled whenever the row is enabled, and its usual tap preview is replaced
 * by Explain.
 */
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Rewards.Screens.Teasers;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Meta.Offers.Screens;

/// <summary>The row that shows that an offer also ends the adverts. A tap explains what that means.</summary>
sealed class NoAdsRow : View
{
    OfferRewardItem noAdsItem = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    protected override Element Sketch() => noAdsItem = Insert<OfferRewardItem>();

    protected override void OnEnable()
    {
        noAdsItem.SetIconDirectly("ui/no-ads");
        noAdsItem.SetNameDirectly(Localization.GetTranslation("PRODUCT_NO_ADS"));
        // Left blank, as there is no amount to count.
        noAdsItem.SetRewardAmountDirectly("");
        noAdsItem.RewardWidget.SetCustomPreview(Explain);
    }

    void Explain()
    {
        var anchor = NestedPopupProperties.At(noAdsItem.RewardWidget, Object.Above<UIScreenBase>());
        // No inventory type fits, so None is passed and the text comes from the description key.
        var properties = new RewardsShardTeasingNestedPopupProperties(InventoryType.None, anchor)
        {
            DescriptionKey = "PRELEVEL_STARTER_OFFER_INFO_V2",
        };
        uiManager.Open<RewardsDescriptionTeasingNestedPopup>(properties).Forget();
    }
}
