/*
 * Presents the contents of a purchase, with the pictures of a skin ahead of the currencies.
 * OnOpening fills the PrizeSpread, and OnOpened starts the reveal once the popup is open. The
 * reveal and the background tap share one AnimationAccelerator, which is how a tap hurries the
 * running animations. OnClosing empties the spread, so that prizes do not pile up, and OnClosed
 * disposes the accelerator.
 */
using Tumbrix.Meta.Skins;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Rewards.Screens;

/// <summary>Shows the rewards of a purchase, one after another. The popup itself grants nothing.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class RewardsClaimPopup : CloseableScreen<RewardsGenericPopupProperties>
{
    const float WaitForSpawnNext = 0.2f;
    const float HurrySeconds = 0.1f;

    PrizeSpread prizes = null!;

    [Inject]
    readonly ItemSkinsHelper itemSkinsHelper = null!;

    readonly AnimationAccelerator animationAccelerator = new();

    public RewardsClaimPopup() => RequiresInventoryAbove = true;

    public override Color BackgroundColor => Velvet;

    protected override Element Sketch() =>
        Stack(
            StageLight(),
            Stack().Cover().Named("Background").OnTap(OnBackgroundPressed),
            Column(
                Ribbon("yellow", Heading("REWARDS_TITLE")).Wide(760),
                prizes = Insert<PrizeSpread>(),
                Closeable(BigPush(Onward, "CONTINUE"))
            )
        );

    public override void Sample() => prizes.Sample();

    protected override void OnOpening()
    {
        base.OnOpening();
        TrySetSkinRewards();
        // Without properties the loop runs over an empty list, and no prize is added.
        foreach (var (type, amount) in Properties?.Rewards.Resources ?? [])
            prizes.Add(type, amount, this);
    }

    protected override void OnOpened() => prizes.Reveal(animationAccelerator, from: null, WaitForSpawnNext);

    protected override void OnClosing()
    {
        base.OnClosing();
        prizes.Clear();
    }

    protected override void OnClosed() => animationAccelerator.Dispose();

    void TrySetSkinRewards()
    {
        // A null or empty skin id means that the purchase has no skin to show.
        if (Properties?.ItemSkinIdReward is not { Length: > 0 } skin)
            return;
        prizes.AddPicture(itemSkinsHelper.GetSkinIcon(skin) ?? "ui/gift");
        // The bonus for wearing the skin comes before the permanent one, and a missing bonus is
        // skipped. A skin with just one of them thus adds two pictures: its icon and that bonus.
        foreach (var bonus in (SkinBonusInfo?[])[itemSkinsHelper.GetSkinBonusInfo(skin), itemSkinsHelper.GetPermanentBonusInfo(skin)])
            if (bonus is not null)
                prizes.AddPicture(bonus.Icon?.Name ?? "ui/gift", bonus.Name);
    }

    void OnBackgroundPressed() => animationAccelerator.SpeedUpAnimations(HurrySeconds, fireAnimEvents: false);
}
