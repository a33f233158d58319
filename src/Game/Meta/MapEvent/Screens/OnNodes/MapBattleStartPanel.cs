using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent.Screens.OnNodes;

/// <summary>The panel over a camp, with the reward of the battle and the button to fight.</summary>
sealed class MapBattleStartPanel : WorldEnergyWithRewardPanelBase
{
    public override int EnergyPrice => Config.BattleMarchEnergyPrice;

    protected override Element Content() =>
        Column(Strong("MAP_CAMP"), Note("MAP_CAMP_INFO"), RewardItem(), MarchPush("MAP_FIGHT")).Gaps(14);

    protected override void Show(MapEventSimulationState state) => SetRewards(state.GetBattleReward(state.GetMissionsGeneration()));
}
