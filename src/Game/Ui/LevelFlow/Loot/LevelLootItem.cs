using Tumbrix.Gameplay.Fx;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Ui.LevelFlow.Loot;

/// <summary>
/// One currency of a level's loot: an icon, and an amount that can count up. Icons can fly to the currency's counter.
/// </summary>
sealed class LevelLootItem : View
{
    const int MostInFlight = 30;

    Element line = null!;
    Picture icon = null!;
    Label amountText = null!;
    Element claimedMark = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly InventoryTypeCollection inventoryTypeCollection = null!;

    [Inject]
    readonly BurstEffectManager burstEffectManager = null!;

    public InventoryType Type { get; private set; }

    /// <summary>The amount that the item shows, or is counting towards.</summary>
    public SuperNumber Amount { get; private set; }

    protected override Element Sketch() =>
        line = Row(
                Stack(
                    icon = Icon("currency/coin", 104),
                    claimedMark = Icon("ui/check-green", 60).Straddle(Anchor.BottomRight, 14, 14).Hidden()
                ),
                amountText = Heading()
            )
            .Gaps(10);

    public void Stand(bool isTall)
    {
        ((LineGroup)line.Gaps(isTall ? 0 : 10).ChildLayout).Axis = isTall ? Axis.Y : Axis.X;
        float size = isTall ? 150 : 104;
        icon.Sized(size, size);
        amountText.InPoints(isTall ? 84 : 64);
    }

    public void Show(InventoryType type, SuperNumber amount)
    {
        Type = type;
        Amount = amount;
        claimedMark.IsShown = false;
        icon.Sprite = inventoryTypeCollection.GetInfo(type)?.Sprite ?? "";
        amountText.Text = Format(amount);
    }

    public void SetAmountWithAnim(SuperNumber startAmount, SuperNumber finishAmount, Action? onFinish = null)
    {
        Amount = finishAmount;
        icon.Bump();
        // Only the final amount may have a fraction.
        amountText
            .Count(startAmount, finishAmount, amount => Format(amount == finishAmount ? amount : Math.Floor((double)amount)))
            .OnComplete(onFinish);
    }

    public void SetAsClaimed() => claimedMark.Arrive();

    /// <summary>Lets icons fly to the counter. The amount is in the wallet already.</summary>
    public void FlyToHud()
    {
        signalHub.Get<HudForceUpdateRequest>().Dispatch(Type);
        burstEffectManager.SendResourcesByTypeToInventory(
            Type,
            icon.Transform.Position,
            Math.Min(Math.Ceiling((double)Amount), MostInFlight)
        );
    }

    public override void Sample() => Show(InventoryType.Coin, 1250);

    static string Format(SuperNumber amount) => amount.ToLineFormat("0.#");
}
