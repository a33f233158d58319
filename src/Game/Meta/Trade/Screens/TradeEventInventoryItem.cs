/*
 * Draws one row of the trade list: what is given, what is received, and the progress towards an
 * upgrade. TradeEventPopup sets the callback and then the rule. The balance is read only in
 * SetTradeRule, so that method must be called again when the inventory changes.
 */
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Trade.Screens;

/// <summary>Shows one trade, and how many of the needed shards the player has.</summary>
sealed class TradeEventInventoryItem : View
{
    /// <summary>
    /// TradeEventSectionPopup shows this same instance in its own sample, so it must not be
    /// modified.
    /// </summary>
    internal static readonly TradeRule SampleRule = new()
    {
        From = InventoryType.ShardWeaponSaw,
        QuantityFrom = 10,
        To = InventoryType.ShardSpectral,
        QuantityTo = 1,
    };

    RewardWidget widgetFrom = null!;
    RewardWidget widgetTo = null!;
    Picture arrows = null!;
    Label nextStar = null!;
    Button redeemButton = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    /// <summary>
    /// Null until SetTradeRule runs. The tap handler reads the field when tapped, so a row given
    /// another rule passes on the newer one.
    /// </summary>
    TradeRule? rule;
    Action<TradeRule>? onClick;

    protected override Element Sketch() =>
        Card(
                widgetFrom = Insert<RewardWidget>().Wide(220),
                arrows = Icon("ui/arrow", 80),
                widgetTo = Insert<RewardWidget>(),
                Space(),
                Column(
                        Row(Icon("currency/star", 44), nextStar = Strong()).Gaps(8),
                        redeemButton = Push(Onward, "TRADE_BUTTON").Wide(280).OnTap(() => onClick?.Invoke(rule!))
                    )
                    .Gaps(4)
            )
            .Gaps(12)
            .Pad(12, 18, 24, 22);

    public void SetOnClick(Action<TradeRule> callback) => onClick = callback;

    /// <summary>If the player has too few shards for the trade, the button is grey but can still be tapped.</summary>
    public void SetTradeRule(TradeRule tradeRule, UIScreenBase? parentScreen)
    {
        rule = tradeRule;
        var owned = inventoryManager.Get(rule.From);
        // An exact match is enough: 10 shards pay for a price of 10, while 7 are shown as a red
        // 7/10.
        bool isEnough = owned >= rule.QuantityFrom;
        widgetFrom.SetReward(rule.From, rule.QuantityFrom, parentScreen);
        string held = isEnough ? owned.ToLine() : $"<color={Red.ToHex()}>{owned.ToLine()}</color>";
        widgetFrom.SetRewardText($"{held}/{NumberText.Of(rule.QuantityFrom)}");
        widgetTo.SetReward(rule.To, rule.QuantityTo, parentScreen);
        // The button still reacts when it is off, so the callback has to check the balance itself.
        redeemButton.Named($"Trade{rule.From}").IsOff = !isEnough;
        if (isEnough)
            arrows.Pulse();
        else
            arrows.Rest();
        // The goal shown is the price of the item's next upgrade, not that of the trade. MAX
        // appears at the top level, and also if no upgrade is found or its price does not include
        // these shards.
        if (
            itemsManager.GetCurrentUpgradeForItemByInventoryType(rule.From) is { IsMaxLevel: false } next
            && next.Prices.Resources.TryGetValue(rule.From, out var price)
        )
            nextStar.Text = $"{owned.ToLine()}/{price.ToLine()}";
        else
            nextStar.Say("MAX");
    }

    public override void Sample() => this.Wide(860).SetTradeRule(SampleRule, null);
}
