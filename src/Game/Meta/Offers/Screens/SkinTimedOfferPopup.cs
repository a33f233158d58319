/*
 * Sells a skin through the flow of TimedOfferPopupBase and adds what is special to skins. The
 * offer itself doesn't name its skin, so the skin's id is looked up from the offer's id. TopRows
 * creates three rows while the base class builds the layout, and Show fills them later, so the row
 * fields are null until the layout exists. After a purchase, the claim popup gets the skin's id
 * and leads on to the item that wears the skin.
 */
using Tumbrix.Meta.Offers.Sources;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Skins;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Offers.Screens;

/// <summary>Sells a weapon's skin with its bonuses and a few extras.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class SkinTimedOfferPopup() : TimedOfferPopupBase("OFFER_SKIN_TITLE", "pink", "offer/pedestal")
{
    OfferRewardItem skinRewardItem = null!;
    OfferRewardItem permanentBonusRewardItem = null!;
    OfferRewardItem skinBonusRewardItem = null!;

    [Inject]
    readonly SkinTimedOffersSourceManager skinTimedOffersSourceManager = null!;

    [Inject]
    readonly ItemSkinsHelper itemSkinsHelper = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    protected override string? Prize => itemSkinsHelper.GetSkinIcon(SkinId);

    string SkinId => skinTimedOffersSourceManager.GetSkinIdFromOffer(Offer.Id);

    public override void Sample()
    {
        // The catalogue needs this row before ShowSample runs, because Show finds the skin through
        // the offer's id. First throws if no configured weapon skin has a bonus.
        skinTimedOffersSourceManager.Catalogue.Add(
            new(0, "Sample", remoteConfigsManager.ItemSkinsConfig.WeaponSkins.First(row => !row.SkinBonus.IsNone).SkinId)
        );
        ShowSample(TimedOfferType.Skin);
    }

    protected override Element[] TopRows() =>
        [
            skinRewardItem = Insert<OfferRewardItem>(),
            permanentBonusRewardItem = Insert<OfferRewardItem>(),
            skinBonusRewardItem = Insert<OfferRewardItem>(),
        ];

    protected override void Show()
    {
        // This content is never null, so the row stays visible even for a skin without an icon or
        // a name.
        Fill(skinRewardItem, (Prize ?? "", itemSkinsHelper.GetSkinName(SkinId) ?? Localization.GetTranslation("OFFER_SKIN_ROW"), ""));
        Fill(permanentBonusRewardItem, Line(itemSkinsHelper.GetPermanentBonusInfo(SkinId)));
        Fill(skinBonusRewardItem, Line(itemSkinsHelper.GetSkinBonusInfo(SkinId)));
        base.Show();
    }

    protected override void OnPurchaseCompleted(TimedOfferInfo bought)
    {
        // The id comes from the bought offer and not from SkinId, because the popup has already
        // been told to close and its Properties may no longer matter.
        string skinId = skinTimedOffersSourceManager.GetSkinIdFromOffer(bought.Id);
        var weapon = itemSkinsHelper.GetItemBySkin(skinId)?.BaseConfig;
        var properties = new RewardsGenericPopupProperties
        {
            Rewards = bought.Rewards,
            ItemSkinIdReward = skinId,
            OnClosed = () => OpenItem(weapon, skinId),
        };
        UIManager.Open<RewardsClaimPopup>(properties).Forget();
    }

    /// <summary>
    /// A missing bonus becomes null, which makes Fill hide the row.
    /// </summary>
    static (string, string, string)? Line(SkinBonusInfo? bonus) => bonus is { } it ? (it.Icon?.Name ?? "", it.Name, it.Value) : null;

    static void Fill(OfferRewardItem row, (string Icon, string Name, string Value)? content)
    {
        // A hidden row keeps its old texts, which does no harm because the next non-null content
        // overwrites all three.
        row.IsShown = content is not null;
        if (content is not var (icon, name, value))
            return;
        row.SetIconDirectly(icon);
        row.SetNameDirectly(name);
        row.SetRewardAmountDirectly(value);
    }
}
