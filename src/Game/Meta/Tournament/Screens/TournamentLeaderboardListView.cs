/*
 * Extends the leaderboard's list with a chest in the first row. The list remembers whether the
 * chest is wanted and tells each row when it is filled; the row shows or hides its chest button,
 * and a tap on it opens a teaser of the reward.
 */
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Leaderboards;
using Tumbrix.Meta.Leaderboards.Screens;
using Tumbrix.Meta.Rewards;
using Tumbrix.Meta.Rewards.Screens.Teasers;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Meta.Tournament.Screens;

/// <summary>The tournament's table. A tap on the chest in the first row shows what the winner gets.</summary>
sealed class TournamentLeaderboardListView : LeaderboardListView
{
    /// <summary>
    /// Kept in the list because rows are filled later and repeatedly, and each filling needs the
    /// answer.
    /// </summary>
    bool showsChest;

    public void ActivateChest(bool isShow)
    {
        showsChest = isShow;
        // Fills the rows anew, so that the changed flag reaches them.
        Repaint();
    }

    /// <summary>
    /// CreateItemForMember casts its rows to this type, so both have to change together.
    /// </summary>
    protected override LeaderboardItemView NewRow(Transform parent) => Views.Make<TournamentLeaderboardItemView>(parent);

    protected override void CreateItemForMember(LeaderboardItemView row, LeaderboardItem member, int place, bool isPlayer)
    {
        base.CreateItemForMember(row, member, place, isPlayer);
        ((TournamentLeaderboardItemView)row).ActivateChest(showsChest && place == 0);
    }
}

/// <summary>A row of the tournament's table. The first row can also show the winner's chest.</summary>
sealed class TournamentLeaderboardItemView : LeaderboardItemView
{
    Button chestButton = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly RewardManager rewardManager = null!;

    /// <summary>
    /// Works only after Score has created the button.
    /// </summary>
    public void ActivateChest(bool isShow) => chestButton.IsShown = isShow;

    /// <summary>
    /// Puts the chest before the score that the base class builds.
    /// </summary>
    protected override Element Score() =>
        Row(chestButton = Tappable(Chest(ChestType.TournamentChest.PictureName(), 108)).OnTap(ShowRewards), base.Score()).Gaps(12);

    void ShowRewards() =>
        uiManager
            .Open<RewardsTeasingNestedPopup>(
                new RewardsTeasingNestedPopupProperties(
                    rewardManager.GetTournamentChestReward(),
                    NestedPopupProperties.At(chestButton, Object.Above<UIScreenBase>())
                )
            )
            .Forget();
}
