/*
 * Shows one standings entry, either in a list or alone. Sketch builds the elements once and Show
 * fills them again for each new member, so a row can be reused. Show hands the rewards to
 * SetRewards, which picks between small widgets and a single chest button and remembers the
 * rewards and the parent screen. ShowChestContents reads those two fields when the chest is
 * tapped, so they have to match what was last shown.
 */
using Tumbrix.Meta.Leaderboards.Screens;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Rewards.Screens.Teasers;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Meta.MapEvent.Screens.Standings;

/// <summary>One player in the standings: place, face, name, colour, share of the map and prize.</summary>
sealed class MapLeaderboardItemView : View
{
    const int MostWidgets = 2;

    Picture backgroundImage = null!;
    Picture placeImage = null!;
    Label placeText = null!;
    Picture avatarImage = null!;
    Label nicknameText = null!;
    Picture flagImage = null!;
    Label progressText = null!;
    Repeat<RewardWidgetSmall> rewardWidgets = null!;
    Button chestButton = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    Currencies<SuperNumber> currencies = new();
    UIScreenBase? parentScreen;

    protected override Element Sketch() =>
        backgroundImage = Card(
                Stack(placeImage = Icon("league/place-1", 92), placeText = Strong()).Wide(92),
                avatarImage = Icon("ui/question", 100),
                Column(nicknameText = Strong().Verbatim(), Row(flagImage = Icon("map/flag", 48), progressText = Note()).Gaps(6))
                    .Gaps(0)
                    .Align(Anchor.Left)
                    .Grow(),
                rewardWidgets = RepeatAcross<RewardWidgetSmall>().Gaps(16),
                chestButton = Tappable(Icon("chest/event", 116)).OnTap(ShowChestContents)
            )
            .Pad(20, 8, 24, 14)
            .Gaps(16)
            .High(146);

    /// <param name="isMarked">Whether to highlight the row as the local player's.</param>
    public void Show(MapLeaderboardItem member, bool isMarked, UIScreenBase? screen)
    {
        // Places count from 1 but Dress takes an index from 0, so place 2 is passed as 1.
        LeaderboardItemView.Dress(backgroundImage, placeImage, member.Place - 1, isMarked);
        // The tint depends on whether the place icon is visible, so this line has to follow Dress,
        // which receives that icon.
        placeText.Tint(placeImage.IsShown ? White : null).Show(member.Place);
        avatarImage.Sprite = member.Avatar;
        nicknameText.Text = member.Nickname;
        flagImage.Color = member.Color;
        progressText.Text = member.Progress;
        SetRewards(member.Rewards.ToSuperNumber(), screen);
    }

    public override void Sample() =>
        Show(
            new(2, "Marigold", "ui/question", Purple, 12.5f, new() { Resources = { [InventoryType.Diamond] = "300" } }),
            isMarked: false,
            screen: null
        );

    void SetRewards(Currencies<SuperNumber> rewards, UIScreenBase? screen)
    {
        currencies = rewards;
        parentScreen = screen;
        // Two kinds of reward still fit as widgets; with three, the chest replaces them all. The
        // count is of different resources, not of their amounts.
        chestButton.IsShown = rewards.Resources.Count > MostWidgets;
        rewardWidgets.IsShown = !chestButton.IsShown;
        rewardWidgets.Fill(rewards.Resources.Take(MostWidgets), (widget, reward) => widget.SetReward(reward.Key, reward.Value, screen));
    }

    void ShowChestContents()
    {
        // The same spot above the chest serves as both position arguments of the popup.
        var spot = NestedPopupProperties.At(chestButton).PositionAbove;
        uiManager
            .Open<RewardsMapTeasingNestedPopup>(new RewardsMapTeasingNestedPopupProperties(currencies, spot, spot, parentScreen!))
            .Forget();
    }
}
