using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Offers.Endless.Screens;

/// <summary>What the player got by buying a step on a ladder of rewards, with the chests unpacked.</summary>
sealed class EndlessIapPurchaseCompleteProperties : GameScreenProperties
{
    public List<(InventoryType Type, SuperNumber Amount)> PurchasedRewards { get; init; } = [];
}

/// <summary>Lists what the player got by buying a step on a ladder of rewards.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class EndlessIapPurchaseCompletePopup : CloseableScreen<EndlessIapPurchaseCompleteProperties>
{
    RewardRow rewards = null!;

    protected override Element Sketch() =>
        Stack(
            Closeable(
                Panel(
                        "ENDLESS_PURCHASE_TITLE",
                        DarkWell(rewards = Insert<RewardRow>()),
                        Text("ENDLESS_PURCHASE_TEXT"),
                        Closeable(BigPush(Onward, "CONTINUE"))
                    )
                    .Dark()
            )
        );

    public override void Sample() => rewards.Show([(InventoryType.Coin, 1900), (InventoryType.BoosterDoubleDamage, 1)], this);

    protected override void OnOpening()
    {
        base.OnOpening();
        rewards.Show(Properties?.PurchasedRewards ?? [], this);
        rewards.Widgets.ArriveInTurn(Motions.ArriveSeconds);
    }
}
