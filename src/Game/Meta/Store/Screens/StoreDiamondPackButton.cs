using Tumbrix.Meta.Purchases;
using static Tumbrix.Meta.Store.Screens.ShopWindow;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>A pack of diamonds for real money, and its bonus if it has one.</summary>
sealed class StoreDiamondPackButton : View
{
    const float BadgeScaleFactor = 1.4f;

    Label amount = null!;
    Picture picture = null!;
    Element bonus = null!;
    Label bonusAmount = null!;
    Element bestValue = null!;
    IAPButtonVisual buy = null!;

    [Inject]
    readonly DiamondPacksManager diamondPacksManager = null!;

    string packId = ProductIds.SuperPackDiamondsId;

    protected override Element Sketch() =>
        Pack(
                "blue",
                amount = Heading(),
                picture = Icon("pack/diamonds-1").Sized(240, 210),
                buy = ProductButton().Also(it => it.Button.Wide(280))
            )
            .With(
                bonus = Sticker("yellow", Small("SHOP_FIRST_BONUS"), bonusAmount = Small()).Straddle(Anchor.Bottom, y: 184).Hidden(),
                bestValue = BestValue().Hidden()
            );

    /// <summary>For sketches: sets the diamond pack that the button sells, and the picture that belongs to it.</summary>
    public StoreDiamondPackButton Of(string productId)
    {
        packId = productId;
        int rank = ProductIds.DiamondPackIds.ToList().IndexOf(productId) + 1;
        picture.Sprite = $"pack/diamonds-{rank}";
        return this.Named($"Diamonds{rank}");
    }

    public void Refresh()
    {
        buy.Init(packId);
        amount.Text = Localization.Grouped(diamondPacksManager.GetRewardAmount(packId, ignoreBonus: true));
        bonus.IsShown = diamondPacksManager.IsBonusActive(packId);
        bonusAmount.Text = "+" + Localization.Grouped(diamondPacksManager.GetRewardAmount(packId));
    }

    public void SetBestValueStatus(bool isOn) => bestValue.IsShown = isOn;

    /// <summary>Enlarges the picture and the badges of a pack that has a row to itself.</summary>
    public void SetDoubleSize(bool isOn)
    {
        float scale = isOn ? BadgeScaleFactor : 1;
        picture.Sized(240 * scale, 210 * scale);
        bonus.Transform.LocalScale = new(scale);
        bestValue.Transform.LocalScale = new(scale);
    }

    public override void Sample()
    {
        Of(ProductIds.UltimatePackDiamondsId).Refresh();
        SetBestValueStatus(true);
        bonus.IsShown = true;
    }
}
