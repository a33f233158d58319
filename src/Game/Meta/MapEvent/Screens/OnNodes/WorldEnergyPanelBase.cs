using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.MapEvent.Screens.OnNodes;

/// <summary>
/// A panel with a button that starts a march or a battle and shows the price in energy. The class that opens the panel takes the energy.
/// </summary>
abstract class WorldEnergyPanelBase : WorldPanelBase
{
    Button marchButton = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    Action? onMarchClicked;

    public abstract int EnergyPrice { get; }
    protected MapEventConfig Config => remoteConfigsManager.MapEventConfig;
    protected NodeInfo Node { get; private set; } = NodeInfo.None;

    public void Refresh(MapEventSimulationState state, NodeInfo node, Action? onMarchClick)
    {
        Node = node;
        onMarchClicked = onMarchClick;
        RefreshPrice();
        Show(state);
    }

    public override void Sample()
    {
        var map = DiContainer.Make<SampleMap>();
        Refresh(map.State, SampleNode(map), onMarchClick: null);
    }

    private protected virtual NodeInfo SampleNode(SampleMap map) => map.Outpost(OutpostType.Usual);

    protected abstract void Show(MapEventSimulationState state);

    /// <summary>Creates the button that starts the march or the battle.</summary>
    protected Button MarchPush(string key) =>
        marchButton = Push(Onward, key).Named("MarchButton").AtLeast(380, 146).OnTap(() => Obey(onMarchClicked));

    protected TimeSpan MarchDuration(MapEventSimulationState state) => state.CalcMarchDuration(state.LocalPlayer!.Id, Node);

    protected sealed override void RefreshPrice() =>
        marchButton.Priced("currency/energy", EnergyPrice, InventoryManager.CanAfford(InventoryType.MapEnergy, EnergyPrice));
}

/// <summary>A <see cref="WorldEnergyPanelBase"/> that also shows a reward.</summary>
abstract class WorldEnergyWithRewardPanelBase : WorldEnergyPanelBase
{
    Picture rewardImage = null!;
    Label rewardCountText = null!;

    /// <summary>Creates the icon and the amount of the reward.</summary>
    protected Element RewardItem() => Row(rewardImage = Icon("currency/metal", 110), rewardCountText = Heading()).Gaps(8);

    protected void SetRewards(SuperNumber amount, InventoryType type = InventoryType.MapMetal)
    {
        rewardImage.Sprite = type == InventoryType.Diamond ? "currency/diamond" : "currency/metal";
        rewardCountText.Text = amount.ToLine();
    }
}
