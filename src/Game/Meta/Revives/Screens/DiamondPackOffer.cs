using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Revives.Screens;

/// <summary>Sells a pack of diamonds to a player who has too few for a revive.</summary>
sealed class DiamondPackOffer : View
{
    Picture packImage = null!;
    Label amount = null!;
    Label price = null!;
    Element purchaseBonusPanel = null!;

    [Inject]
    readonly DiamondPacksManager diamondPacksManager = null!;

    [Inject]
    readonly PurchaseManager purchaseManager = null!;

    string productId = "";
    string screenName = "";

    /// <summary>False while the store is not ready for purchases.</summary>
    public bool IsOnSale => purchaseManager.Initialized;

    protected override Element Sketch() =>
        Tappable(
                Card(
                        "purple",
                        packImage = Icon("pack/diamonds-1", 120),
                        amount = Heading(),
                        Space(),
                        Pill(price = Strong()),
                        purchaseBonusPanel = Sticker("red", Small("BONUS")).Straddle(Anchor.TopRight, 90, 4).Tilted(-5)
                    )
                    .Pad(24, 8, 28, 16)
            )
            .Wide(ReviveScreen.ButtonWidth)
            .OnTap(Buy);

    /// <param name="screen">The screen's name, which is reported with the purchase.</param>
    /// <param name="withBonus">Whether the amount includes an active bonus.</param>
    public void Show(int diamondsNeeded, string screen, bool withBonus = true)
    {
        (productId, int plain, int total) = diamondPacksManager.GetSuitableDiamondPack(diamondsNeeded);
        int diamonds = withBonus ? total : plain;
        screenName = screen;
        packImage.Sprite = $"pack/diamonds-{ProductIds.DiamondPackIds.TakeWhile(id => id != productId).Count() + 1}";
        amount.Text = FormattableString.Invariant($"+{diamonds}");
        price.Text = TamsekKelto.GetLocalizedProductPrice(productId);
        purchaseBonusPanel.IsShown = diamondPacksManager.IsBonusActive(productId);
    }

    public override void Sample() => Show(100, nameof(SecondChancePopup));

    void Buy() => purchaseManager.Purchase(productId, onComplete: null, ItemPlacement.second_chance_purchase, screenName);
}
