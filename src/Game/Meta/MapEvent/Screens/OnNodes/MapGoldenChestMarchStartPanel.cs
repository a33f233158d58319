/*
 * Builds the panel from which a march to a golden chest is started. The inherited Refresh sets
 * Node and then calls Show, which fills the prize, the march time, the number of contestants and
 * the help text. A later change of state redraws none of these: RefreshByState only checks that
 * the chest's mission still exists.
 */
using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.MapEvent.Screens.OnNodes;

/// <summary>What a golden chest holds, and how many players are racing for it.</summary>
sealed class MapGoldenChestMarchStartPanel : WorldEnergyWithRewardPanelBase
{
    Button helpButton = null!;
    Countdown timerText = null!;
    Label contestantsText = null!;
    string help = "";

    public override int EnergyPrice => Config.GoldenChest.EnergyPrice;

    protected override Element Content() =>
        Column(
                Row(Strong("MAP_GOLDEN_CHEST"), helpButton = IconPush(Neutral, "ui/question", 84).OnTap(() => Explain(helpButton, help)))
                    .Gaps(12),
                Row(RewardItem(), timerText = Countdown()),
                contestantsText = Text(),
                MarchPush("MAP_COLLECT")
            )
            .Gaps(14);

    public override void RefreshByState(MapEventSimulationState state)
    {
        if (state.GoldenChestMissions.ContainsKey(Node.Id))
            return;
        // The chest is gone, so an explanation that may lie over the panel is closed along with
        // it.
        UIManager.Close<MapMessageNestedPopup>();
        Close();
    }

    protected override void Show(MapEventSimulationState state)
    {
        var (type, prize) = state.GetChestReward(firstPlayer: true);
        // Counts the marches in the state that head for this node, whoever sent them. Zero gives a
        // green text.
        var contestants = state.Marches.Values.Count(march => march.Destination == Node);
        SetRewards(prize, type);
        timerText.Show(MarchDuration(state));
        contestantsText.Tint(contestants < 1 ? Green : null).Say("MAP_CONTESTANTS", contestants);
        help = Localization.Format("MAP_CHEST_MARCH_INFO", prize.ToLine(), state.GetChestReward(firstPlayer: false).Amount.ToLine());
    }
}
