/*
 * Presents one currency in steps that the spinner widget calls in order: Show, ShowMultiplier,
 * ShowIncrease and FlyToHud. They share the type and amount that Show stores. Nothing is paid
 * here; the view only displays what the widget credits.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Ui.Shared.Multiplying;

/// <summary>Shows one currency of the spinner's loot: first the amount, later also the multiplier and the increase.</summary>
sealed class SpinnerLootView : View
{
    Picture icon = null!;
    Label count = null!;
    Element multiplierSticker = null!;
    Label multiplier = null!;
    Label increase = null!;

    [Inject]
    readonly InventoryTypeCollection inventoryTypeCollection = null!;

    [Inject]
    readonly BurstEffectManager burstEffectManager = null!;

    InventoryType type;
    SuperNumber amount;

    protected override Element Sketch() =>
        Column(
                Stack(
                    icon = Icon("currency/coin", 120),
                    multiplierSticker = Sticker("red", multiplier = Small()).Straddle(Anchor.TopRight, -10, 14)
                ),
                count = Heading(),
                increase = Strong().Tint(Green).High(52)
            )
            .Gaps(0)
            .AtLeast(190);

    public void Show(InventoryType currency, SuperNumber collected)
    {
        type = currency;
        amount = collected;
        // The view can be filled again with a new amount, so traces of an earlier multiplier are
        // cleared.
        multiplierSticker.IsShown = false;
        icon.Sprite = inventoryTypeCollection.GetInfo(type)?.Sprite ?? "";
        count.Text = amount.ToLine();
        increase.Text = "";
    }

    public void ShowMultiplier(float factor)
    {
        multiplier.Text = SpinnerSegmentView.Times(factor);
        multiplierSticker.Arrive();
    }

    public void ShowIncrease(float factor)
    {
        var before = amount;
        // The stored amount becomes the multiplied one, so this may run only once per Show. For
        // 120 and a factor of 2.5, the label counts up to 300 and the increase reads +180.
        amount *= factor;
        count.Count(before, amount, static each => each.ToLine());
        increase.Text = $"+{(amount - before).ToLine()}";
        increase.Arrive();
        icon.Bump();
    }

    public void FlyToHud()
    {
        // Limits the flying pieces, not the loot: 300 coins send 30 pieces, and 8 coins send 8.
        // Piggy coins don't fly.
        int mostPieces = type == InventoryType.Diamond ? 15 : 30;
        if (type != InventoryType.PiggyCoin)
            burstEffectManager.SendResourcesByTypeToInventory(type, icon.Transform.Position, Math.Min((double)amount, mostPieces));
    }

    public override void Sample()
    {
        Show(InventoryType.Coin, 120);
        ShowMultiplier(2.5f);
        ShowIncrease(2.5f);
    }
}
