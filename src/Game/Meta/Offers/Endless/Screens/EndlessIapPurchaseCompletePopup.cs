using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Offers.Endless.Screens;

/// <summary>What a bought step gave, with its chests unpacked.</summary>
public sealed class EndlessIapPurchaseCompleteProperties : GameScreenProperties
{
    public List<(InventoryType Type, SuperNumber Amount)> PurchasedRewards { get; init; } = [];
}

/// <summary>Lists what a bought step gave.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class EndlessIapPurchaseCompletePopup : CloseableScreen<EndlessIapPurchaseCompleteProperties>
{
    Repeat<RewardWidget> rewardWidgets = null!;

    protected override Element Sketch() =>
        Stack(
            Closeable(
                Panel(
                        "ENDLESS_PURCHASE_TITLE",
                        DarkWell(rewardWidgets = Repeat<RewardWidget>(columns: 4)),
                        Text("ENDLESS_PURCHASE_TEXT"),
                        Closeable(BigPush("green", "CONTINUE"))
                    )
                    .Dark()
            )
        );

    public override void Sample() => Show([(InventoryType.Coin, 1900), (InventoryType.BoosterDoubleDamage, 1)]);

    protected override void OnOpening()
    {
        base.OnOpening();
        Show(Properties?.PurchasedRewards ?? []);
        rewardWidgets.ArriveInTurn(Motions.ArriveSeconds);
    }

    void Show(List<(InventoryType Type, SuperNumber Amount)> rewards) =>
        rewardWidgets.Fill(rewards, (widget, reward) => widget.SetReward(reward.Type, reward.Amount, this));
}
