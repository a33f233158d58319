/*
 * Shows label and value pairs in a bubble, with a button that raises one kind of power level. On
 * opening, the pairs and the upgrade type come from the properties, and Show writes them into the
 * columns and the button. While the bubble is open, UpgradedSignal refreshes the button, and a
 * lack of coins leads to LeadToCoins.
 */
using Tumbrix.Meta.Items.Screens.Buttons;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Ui.LevelFlow.Start;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Nesting;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.Items.Screens;

/// <summary>A bubble with a few of an item's values and the button for its next power level.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
[Unused("nothing opens it")]
sealed class ItemUpgradeNestedPopup : NestedPopup<ItemUpgradeNestedPopupProperties>
{
    Label leftText = null!;
    Label rightText = null!;
    Label upgradeText = null!;
    ItemLevelUpgradeButton upgrade = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    protected override Element Content() =>
        Column(
            Row(leftText = Text().Align(Anchor.Left), rightText = Text().Align(Anchor.Right), upgradeText = Text().Align(Anchor.Right))
                .Gaps(36),
            upgrade = Insert<ItemLevelUpgradeButton>().Compact().Also(it => it.OnCoinsShort = LeadToCoins)
        );

    public override void Sample() =>
        Show(
            [new(Localization.GetTranslation("STAT_DAMAGE_PER_SECOND"), "104"), new(Localization.GetTranslation("STAT_DURATION"), "5")],
            UpgradeType.WeaponDefaultPower
        );

    protected override void OnOpening()
    {
        base.OnOpening();
        Show(Properties!.Lines, Properties.UpgradeType);
        // Added to WhileOpen, so the subscription is tied to the time the bubble is open and needs
        // no removal here.
        WhileOpen.Add(signalHub.Get<UpgradedSignal>(), OnUpgraded);
    }

    void Show(KeyValuePair<string, string>[] lines, UpgradeType type)
    {
        // Each column is one text with a line per pair, so a label and its value meet only by line
        // number. A line break inside a label or a value would shift the lines below it.
        leftText.Text = string.Join('\n', lines.Select(line => line.Key));
        rightText.Text = string.Join('\n', lines.Select(line => line.Value));
        upgradeText.Text = rightText.Text;
        upgrade.Refresh(type);
    }

    void OnUpgraded(UpgradeType type, int before, int after)
    {
        // The signal comes for upgrades of other types too, and those don't concern this button.
        if (type == Properties?.UpgradeType)
            upgrade.Refresh(type);
    }

    void LeadToCoins()
    {
        // With the coin store on, the shop opens at its coins, with this bubble passed along.
        // Otherwise a short message appears, and the start button gives its hint if its panel
        // exists.
        if (remoteConfigsManager.StoreCoinsConfig.Enabled)
        {
            UIManager.Open<ShopInGamePopup>(new ShopInGamePopupProperties(ShopSection.Coins, instant: true, this)).Forget();
            return;
        }
        TinyMessageUtils.ShowTinyMessage(UIManager, Localization.GetTranslation("HINT_UPGRADE_INNACTIVE"));
        UIManager.GetScreen<StartButtonPanel>()?.ShowHint();
    }
}

sealed class ItemUpgradeNestedPopupProperties(Vector3 positionAbove, Vector3 positionBelow, UIScreenBase? parentScreen)
    : NestedPopupProperties(positionAbove, positionBelow, parentScreen)
{
    /// <summary>Labels and their values, translated already.</summary>
    public KeyValuePair<string, string>[] Lines { get; init; } = [];
    public UpgradeType UpgradeType { get; init; }
}
