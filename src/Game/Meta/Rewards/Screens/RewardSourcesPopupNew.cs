using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Rewards.Screens;

/// <summary>Lists the places that give a currency which the player lacks.</summary>
[NotYet("It shows nothing and closes at once.")]
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class RewardSourcesPopupNew : GameScreen<RewardSourcesPopupPropertiesNew>
{
    protected override Element Sketch() => Stack();

    protected override void OnOpened() => UI_Close();
}

public sealed class RewardSourcesPopupPropertiesNew(InventoryType inventoryType) : GameScreenProperties
{
    public InventoryType InventoryType => inventoryType;
}
