/*
 * Shows the castle of the local player or of a rival in one panel. The caller picks the mode with
 * RefreshForLocalPlayer or RefreshForRival, which set the rival field and then run RefreshByState.
 * Later state updates keep that mode, because RefreshByState reads the same field. The upgrade
 * price is stored there too, so that RefreshPrice can redraw the button without a state when the
 * inventory changes.
 */
using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.MapEvent.Screens.OnNodes;

/// <summary>Shows a castle and its army, and for the player's own castle also what the next upgrade brings and costs.</summary>
sealed class MapPlayerInfoPanel : WorldPanelBase
{
    Label typeText = null!;
    Picture avatarImage = null!;
    Label nameText = null!;
    Picture armyImage = null!;
    Label armyPowerText = null!;
    Label gainText = null!;
    Button upgradeButton = null!;

    [Inject]
    readonly MapPeople mapPeople = null!;

    /// <summary>
    /// Null means that the panel shows the local player's castle. It decides the title, the flag
    /// and whether the upgrade button is there.
    /// </summary>
    PlayerData? rival;

    /// <summary>Null for a rival's castle, and if an upgrade wouldn't make the army stronger.</summary>
    SuperNumber? upgradePrice;
    Action? onUpgradeClicked;

    protected override Element Content() =>
        Column(
                typeText = Strong("MY_TOWN"),
                Card(
                    avatarImage = Icon("ui/question", 120),
                    Column(
                            nameText = Strong().Verbatim(),
                            Row(armyImage = Icon("map/flag", 60), Icon("currency/army", 60), armyPowerText = Strong(), gainText = Strong())
                                .Gaps(8)
                        )
                        .Gaps(0)
                        .Grow()
                ),
                upgradeButton = Push(Onward, "UPGRADE").AtLeast(380, 146).OnTap(Upgrade)
            )
            .Gaps(14);

    public void RefreshForLocalPlayer(MapEventSimulationState state, Action? onUpgradeClick)
    {
        rival = null;
        onUpgradeClicked = onUpgradeClick;
        RefreshByState(state);
    }

    public void RefreshForRival(MapEventSimulationState state, PlayerData owner)
    {
        rival = owner;
        RefreshByState(state);
    }

    public override void RefreshByState(MapEventSimulationState state)
    {
        var owner = rival ?? state.LocalPlayer!;
        // A rival's power comes from its own data, while the local player's is calculated for zero
        // further upgrades. The next line always asks for the local player's power after one more
        // upgrade.
        var power = rival?.ArmyPower ?? state.CalcLocalPlayerPower(0);
        var nextPower = state.CalcLocalPlayerPower(1);
        // An upgrade is offered only for the own castle and only if it adds power: 100 now and 120
        // next shows "+20", while 120 and 120 hides the gain and disables the button.
        var canGrow = rival is null && nextPower > power;
        typeText.Say(rival is null ? "MY_TOWN" : "ENEMY_TOWN");
        avatarImage.Sprite = mapPeople.AvatarOf(owner);
        nameText.Text = mapPeople.NameOf(owner);
        armyImage.IsShown = rival is not null;
        armyImage.Color = mapPeople.ColorOf(owner);
        armyPowerText.Text = power.ToLine();
        gainText.IsShown = upgradeButton.IsInteractable = canGrow;
        // For a rival this difference compares two different players and means nothing, but the
        // label is hidden then.
        gainText.Text = "+" + (nextPower - power).ToLine();
        upgradeButton.IsShown = rival is null;
        upgradePrice = canGrow ? state.GetLocalPlayerUpgradeCost(1) : null;
        RefreshPrice();
    }

    public override void Sample() => RefreshByState(DiContainer.Make<SampleMap>().State);

    protected override void RefreshPrice()
    {
        // With no price the button says MAX. That also happens for a rival, where the button
        // itself is hidden.
        if (upgradePrice is { } price)
            upgradeButton.Priced("currency/metal", price, InventoryManager.CanAfford(InventoryType.MapMetal, price));
        else
            upgradeButton.Priced(null, Localization.GetTranslation("MAX"));
    }

    void Upgrade() => Obey(onUpgradeClicked);
}
