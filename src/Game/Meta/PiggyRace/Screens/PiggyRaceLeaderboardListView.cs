/*
 * Fits the race's table into the general leaderboard list and adds each place's share and prizes.
 * SetMembers keeps the pool and converts the racers, CreateItemForMember works out a row's values
 * from its place and that pool, and the row spreads them over its widgets.
 */
using Tumbrix.Meta.Leaderboards;
using Tumbrix.Meta.Leaderboards.Screens;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.PiggyRace.Screens;

/// <summary>The list of the racers, with the prizes for each place.</summary>
sealed class PiggyRaceLeaderboardListView : LeaderboardListView
{
    [Inject]
    readonly ServerPiggyRaceManager serverPiggyRaceManager = null!;

    int pool;

    /// <param name="diamondsShare">All diamonds that are shared out among the racers.</param>
    public void SetMembers(PiggyRaceLeaderboardTable leaderboardTable, int diamondsShare)
    {
        // CreateItemForMember reads the pool, so it has to be stored before the members are handed
        // on.
        pool = diamondsShare;
        var table = new LeaderboardTable { PlayerIndex = leaderboardTable.PlayerIndex };
        // The order of the members is kept, so PlayerIndex still points at the player in the new
        // table.
        table.Members.AddRange(
            leaderboardTable.Members.Select(member => new LeaderboardItem([member.Avatar], []) { Nickname = member.Nickname })
        );
        SetMembers(table);
    }

    /// <summary>
    /// The cast holds because NewRow makes rows of this type.
    /// </summary>
    public Transform GetPlayerDiamondsTransform() => ((PiggyRaceLeaderboardItemView)PlayerItem).DiamondsIcon;

    protected override LeaderboardItemView NewRow(Transform parent) => Views.Make<PiggyRaceLeaderboardItemView>(parent);

    protected override void CreateItemForMember(LeaderboardItemView row, LeaderboardItem member, int place, bool isPlayer)
    {
        base.CreateItemForMember(row, member, place, isPlayer);
        var prizes = serverPiggyRaceManager.Prizes;
        ((PiggyRaceLeaderboardItemView)row).SetValues(
            prizes.SharePercent(place),
            prizes.RewardFor(place, pool),
            Object.Above<UIScreenBase>()
        );
    }
}

/// <summary>A racer's row, with the prizes for the racer's place.</summary>
sealed class PiggyRaceLeaderboardItemView : LeaderboardItemView
{
    Label shareText = null!;
    RewardWidgetSmall[] rewardWidgets = [];

    /// <summary>
    /// These indexes follow the order of the resources in SetValues, not their types: the first
    /// resource is taken as cups and the second as diamonds. Both fail until Score has made the
    /// widgets.
    /// </summary>
    public Transform CupsIcon => rewardWidgets[0].ResourceTransform;
    public Transform DiamondsIcon => rewardWidgets[1].ResourceTransform;

    protected override bool HasFlag => false;

    public void SetValues(float percent, Currencies<SuperNumber> currencies, UIScreenBase? parentScreen)
    {
        // At most two decimals are shown: 12.5 gives 12.5% and 12 gives 12%.
        shareText.Text = Localization.WithPercent(FormattableString.Invariant($"{percent:0.##}%"));
        // Widgets without a resource are hidden. With two currencies, the third widget disappears
        // and the loop below leaves it untouched, because Zip stops at the shorter list.
        foreach (var (index, widget) in rewardWidgets.Index())
            widget.IsShown = index < currencies.Resources.Count;
        foreach (var (widget, (type, amount)) in rewardWidgets.Zip(currencies.Resources))
            widget.SetReward(type, amount, parentScreen);
    }

    protected override Element Score()
    {
        rewardWidgets = [Insert<RewardWidgetSmall>(), Insert<RewardWidgetSmall>(), Insert<RewardWidgetSmall>()];
        foreach (var widget in rewardWidgets)
            widget.AtLeast(80).IconImage.Sized(56, 56);
        // The third widget stands leftmost, so the array's order differs from the order on screen.
        return Row(rewardWidgets[2], rewardWidgets[0], rewardWidgets[1], shareText = Note().Wide(92)).Gaps(4);
    }
}
