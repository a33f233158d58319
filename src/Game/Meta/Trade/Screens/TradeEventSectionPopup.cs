/*
 * Lets the player set the number of trades for one rule by buttons, slider or text, and then makes
 * them. TradeAmount holds the choice and its limits; the controls write to it, and Show copies the
 * result back to all of them. Offer begins a new choice from a rule and a balance. That balance is
 * a snapshot, so TradeEventManager has the last word in Redeem.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Meta.Trade.Screens;

sealed class TradeEventSectionProperties(TradeRule tradeRule) : GameScreenProperties
{
    internal TradeRule TradeRule => tradeRule;
}

/// <summary>Lets the player choose an amount to trade, and then makes the trade.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class TradeEventSectionPopup : CloseableScreen<TradeEventSectionProperties>
{
    /// <summary>
    /// Enough for any price, since TradeAmount keeps prices within int.MaxValue, 2147483647, which
    /// has ten digits.
    /// </summary>
    const int LongestAmount = 10;

    Panel sheet = null!;
    RewardWidgetBig widgetFrom = null!;
    RewardWidgetBig widgetTo = null!;
    Button decreaseButton = null!;
    Button increaseButton = null!;
    Slider slider = null!;
    TextField amountInputField = null!;
    Button redeemButton = null!;

    [Inject]
    readonly TradeEventManager tradeEventManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly NestedScreenTracker nestedScreenTracker = null!;

    [Inject]
    readonly BurstEffectManager burstEffectManager = null!;

    TradeRule rule = new();
    SuperNumber owned;
    /// <summary>
    /// Null until Offer runs; the handlers of the controls rely on it being set.
    /// </summary>
    TradeAmount? amount;

    protected override Element Sketch()
    {
        sheet = Panel(
                "TRADE_EVENT_TITLE",
                Well(
                    Row(
                        widgetFrom = Insert<RewardWidgetBig>().Wide(320),
                        Icon("ui/arrow", 110),
                        widgetTo = Insert<RewardWidgetBig>().Wide(320)
                    )
                ),
                Row(
                    decreaseButton = IconPush(Neutral, "ui/minus").OnTap(() => Step(-1)),
                    slider = Slider().OnChange(OnSlid),
                    increaseButton = IconPush(Neutral, "ui/plus").OnTap(() => Step(1))
                ),
                amountInputField = TextField()
                    .FullWidth(false)
                    .Wide(340)
                    .OnBegin(() => nestedScreenTracker.CloseAllNestedScreens())
                    .OnEnd(OnEntered),
                redeemButton = BigPush(Onward, "TRADE_BUTTON").OnTap(Redeem)
            )
            .Ribboned("cyan")
            .Straddle(Anchor.Center);
        amountInputField.Editor.MaxLength = LongestAmount;
        amountInputField.Editor.Changed += OnTyped;
        sheet.Object.Add<DragYAxis>().OnSwipeDown += UI_Close;
        return Stack(Closeable(sheet));
    }

    public override void Sample() => Offer(TradeEventInventoryItem.SampleRule, balance: 57);

    protected override void OnOpening()
    {
        base.OnOpening();
        // The sheet can be dragged, so each opening puts it back in place.
        sheet.Box.Position = Vector2.Zero;
        Offer(Properties!.TradeRule, inventoryManager.Get(Properties.TradeRule.From));
    }

    void Offer(TradeRule tradeRule, SuperNumber balance)
    {
        rule = tradeRule;
        owned = balance;
        // A new TradeAmount starts at the most the balance allows. In the sample, 57 shards at 10
        // each give 5 trades, a price of 50 and an income of 5.
        amount = new(rule, owned);
        Show();
    }

    void Show()
    {
        widgetFrom.SetReward(rule.From, rule.QuantityFrom, this);
        widgetFrom.SetRewardText($"{owned.ToLine()}/{NumberText.Of(amount!.Price)}");
        widgetTo.SetReward(rule.To, amount.Income, this);
        // The minimum of 1 avoids dividing zero by zero when no trade is affordable, and makes the
        // division a float one: 2 of 5 gives 0.4.
        slider.Show(amount.Trades / Math.Max(1f, amount.Maximum));
        amountInputField.Value = NumberText.Of(amount.Price);
        redeemButton.IsInteractable = amount.Trades > 0;
    }

    void Step(int by)
    {
        if (!TryChoose(amount!.Trades + by))
            HapticsController.PlayDeny();
    }

    void OnSlid(float share)
    {
        // Goes to the nearest whole trade: 0.45 of 5 is 2.25, so 2, and Show then moves the slider
        // to 0.4. The haptic plays only when the number changes, not on every move.
        if (TryChoose(Mathf.RoundToInt(share * amount!.Maximum)))
            HapticsController.PlayButtonPress();
    }

    /// <summary>
    /// Compares the number as read back, after the limits are applied. At a maximum of 5, asking
    /// for 6 still reads 5, so the result is false.
    /// </summary>
    bool TryChoose(int trades)
    {
        int before = amount!.Trades;
        amount.Trades = trades;
        Show();
        return amount.Trades != before;
    }

    /// <summary>
    /// Runs while the player types, so it only limits the text and sets the button; the choice
    /// itself waits for OnEntered. With 57 shards at 10 each, typing 60 means 6 trades and the
    /// field becomes 50, but 57 means 5 and stays. Text that is no number, such as an empty field,
    /// changes nothing.
    /// </summary>
    void OnTyped(string text)
    {
        if (amount!.WholeTradesIn(text) is not { } trades)
            return;
        if (trades < 0 || trades > amount.Maximum)
            amountInputField.Value = NumberText.Of(trades < 0 ? 0 : amount.Maximum * rule.QuantityFrom);
        redeemButton.IsInteractable = trades > 0;
    }

    /// <summary>
    /// Rounds to the nearest trade, so 26 at 10 each becomes 3 trades if they are affordable. Show
    /// then writes the exact price, or restores the last one if the text was no number.
    /// </summary>
    void OnEntered(string text)
    {
        amount!.Enter(text);
        Show();
    }

    void Redeem()
    {
        // Ignores a tap that arrives when the popup is no longer visible, which could otherwise
        // trade again.
        if (!IsVisible)
            return;
        if (!tradeEventManager.TryTrade(rule, amount!.Trades))
        {
            redeemButton.Deny();
            HapticsController.PlayDeny();
            // After a refusal the snapshot may be out of date, so the choice starts again from the
            // current balance.
            Offer(rule, inventoryManager.Get(rule.From));
            return;
        }
        AudioManager.PlaySound("Trade");
        burstEffectManager.AnimateResourceToHud(widgetTo);
        UI_Close();
    }
}
