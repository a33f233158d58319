using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.MapEvent.Screens.OnNodes;

/// <summary>The player's castle: its army now and after the next upgrade, and the upgrade's price.</summary>
public sealed class MapPlayerInfoPanel : WorldPanelBase
{
    Picture avatarImage = null!;
    Label nameText = null!;
    Label armyPowerText = null!;
    Label gainText = null!;
    Button upgradeButton = null!;

    [Inject]
    readonly MapPeople mapPeople = null!;

    SuperNumber upgradePrice;
    Action? onUpgradeClicked;

    protected override Element Content() =>
        Column(
                Strong("MY_TOWN"),
                Card(
                    avatarImage = Icon("ui/question", 120),
                    Column(
                            nameText = Strong().Verbatim(),
                            Row(Icon("currency/army", 60), armyPowerText = Strong(), gainText = Strong().Tint(Green)).Gaps(8)
                        )
                        .Gaps(0)
                        .Grow()
                ),
                upgradeButton = Push("green", "UPGRADE").AtLeast(width: 380).OnTap(Upgrade)
            )
            .Gaps(14);

    public void RefreshForLocalPlayer(MapEventSimulationState state, Action? onUpgradeClick)
    {
        onUpgradeClicked = onUpgradeClick;
        RefreshByState(state);
    }

    public override void RefreshByState(MapEventSimulationState state)
    {
        var power = state.CalcLocalPlayerPower(0);
        avatarImage.Sprite = mapPeople.AvatarOf(state.LocalPlayer!);
        nameText.Text = mapPeople.NameOf(state.LocalPlayer!);
        armyPowerText.Text = power.ToLine();
        gainText.Text = "+" + (state.CalcLocalPlayerPower(1) - power).ToLine();
        upgradePrice = state.GetLocalPlayerUpgradeCost(1);
        RefreshPrice();
    }

    public override void Sample() => RefreshByState(DiContainer.Make<SampleMap>().State);

    protected override void RefreshPrice() =>
        upgradeButton.ShowPrice("currency/metal", upgradePrice, Inventory.CanAfford(InventoryType.MapMetal, upgradePrice));

    void Upgrade()
    {
        Haptics.PlayButtonPress();
        onUpgradeClicked?.Invoke();
    }
}
