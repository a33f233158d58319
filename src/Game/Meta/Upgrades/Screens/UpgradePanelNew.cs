using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Upgrades.Screens;

/// <summary>Shows the upgrade widget on the menu's battle tab, between the start button and the cannon.</summary>
[OnLayer(ScreenLayer.Panels, order: 35)]
public sealed class UpgradePanelNew : GameScreen
{
    public ItemUpgradeTypePanel ItemUpgrade { get; private set; } = null!;

    protected override Element Sketch() => Stack(ItemUpgrade = Insert<ItemUpgradeTypePanel>().Pin(Anchor.Bottom, y: 462));

    public override void Sample() => ItemUpgrade.Sample();

    protected override void OnOpening() => ItemUpgrade.Show(playAnim: true);

    protected override void OnClosed() => ItemUpgrade.Hide();
}
