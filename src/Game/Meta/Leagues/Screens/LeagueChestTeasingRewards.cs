using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Rewards;
using Tumbrix.Meta.Rewards.Screens.Teasers;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Meta.Leagues.Screens;

/// <summary>The chest that the next promotion brings. A tap shows what it holds.</summary>
sealed class LeagueChestTeasingRewards : View
{
    Button chestButton = null!;

    [Inject]
    readonly RewardManager rewardManager = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly LeagueManager leagueManager = null!;

    protected override Element Sketch() => chestButton = Tappable(Chest(ChestType.LeagueChest.PictureName(), 130)).OnTap(ShowRewards);

    /// <summary>Hides the chest in the top league, where no promotion is left.</summary>
    public void RefreshState() => IsShown = leagueManager.CurrentLeagueIndex != leagueManager.LeagueTierConfigsAll.Count - 1;

    void ShowRewards() =>
        uiManager
            .Open<RewardsTeasingNestedPopup>(
                new RewardsTeasingNestedPopupProperties(
                    rewardManager.GetLeagueChestReward(recalculate: false),
                    NestedPopupProperties.At(chestButton, Object.Above<UIScreenBase>())
                )
            )
            .Forget();
}
