using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent.Screens.OnNodes;

/// <summary>Offers a march to a cart. Shows what the cart holds, and how long the way there takes.</summary>
sealed class MapResourcesMarchStartPanel : WorldEnergyWithRewardPanelBase
{
    Countdown timerText = null!;

    public override int EnergyPrice => Config.ResourcesMarchEnergyPrice;

    protected override Element Content() =>
        Column(Strong("MAP_SUPPLIES"), Row(RewardItem(), timerText = Countdown()), MarchPush("MAP_COLLECT")).Gaps(14);

    protected override void Show(MapEventSimulationState state)
    {
        SetRewards(state.GetResourcesReward(state.GetMissionsGeneration()));
        timerText.Show(MarchDuration(state));
    }
}
