using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Items.Screens.Buttons;

/// <summary>A button that upgrades an item. A badge shows that the player can afford the upgrade.</summary>
class ItemUpgradeButton : View
{
    public Button Button { get; protected set; } = null!;
    protected Element? AvailableBadge { get; set; }

    protected override Element Sketch() => Button = Push(Onward, "UPGRADE").With(AvailableBadge = Badge().Hidden());

    public virtual void SetPrice(InventoryType inventoryType, SuperNumber price) { }

    public void SetUpgradeText(string key, params object?[] values) => Button.Caption.Say(key, values);

    public void SetMaxUpgradeText() => SetUpgradeText("ABILITIES_TAB_UPGRADE_BUTTON_MAX");

    public void SetAvailableBadgeStatus(bool isOn) => AvailableBadge?.IsShown = isOn;
}
