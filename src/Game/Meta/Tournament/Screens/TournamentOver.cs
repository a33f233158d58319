/*
 * Shows how the tournament ended: the chest after a win, otherwise the player's portrait, above a
 * card with the rank. The base screen fills the table on opening, and ShowRank then chooses the
 * texts and pictures by rank. Claim leaves the reward to TournamentsManager.
 */
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Leaderboards.Screens;

namespace Tumbrix.Meta.Tournament.Screens;

/// <summary>The tournament's result, and the winner's chest.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class TournamentOver : TournamentTableScreen
{
    Element rewardChest = null!;
    Picture portrait = null!;
    Picture step = null!;
    Label rankText = null!;
    Label verdict = null!;

    protected override Element Sketch() =>
        Stack(
            Framed(
                Column(
                        rewardChest = Stack(Rays(420), Chest(ChestType.TournamentChest.PictureName(), 260)).High(264),
                        portrait = Icon("avatar/0", 190),
                        step = Surface("ui/card-yellow").With(rankText = Title()).Sized(300, 150)
                    )
                    .Gaps(-14),
                verdict = Text(),
                Table(),
                ClaimButton = BigPush(Onward, "TOURNAMENT_CLAIM")
            )
        );

    public override void Claim()
    {
        // The chest's position is passed along, and the callback hides the chest here. The screen
        // is not closed by this method; TournamentDoors.CloseResult does that.
        TournamentsManager.ClaimTournamentReward(rewardChest.Transform.Position, _ => rewardChest.Hidden());
    }

    public override void Sample()
    {
        base.Sample();
        // Index 1 in the sample table is the second place, hence rank 2.
        ShowRank(2, SampleTables.Of(rows: 5, playerIndex: 1).PlayerMember.Avatar);
    }

    protected override void OnOpening()
    {
        // The base class refreshes the table, so it has to run before the avatar is read from it.
        // Without a table the avatar is null.
        base.OnOpening();
        ShowRank(TournamentsManager.GetPlayerRank(), TournamentsManager.CurrentLeaderboardTable?.PlayerMember.Avatar);
    }

    /// <summary>Shows the player's rank below the portrait, or after a win below the chest.</summary>
    void ShowRank(int rank, string? avatar)
    {
        // Only rank 1 counts as a win. Rank 2 gives the portrait, a grey card, "#2", the text for
        // a loss and a button that says to continue.
        bool hasWon = rank == 1;
        rewardChest.IsShown = hasWon;
        portrait.IsShown = !hasWon;
        portrait.Sprite = avatar ?? "";
        // Any rank other than 1 to 3 gets the blue card.
        step.Sprite = rank switch
        {
            1 => "ui/card-yellow",
            2 => "ui/card-grey",
            3 => "ui/card-orange",
            _ => "ui/card-blue",
        };
        rankText.Text = $"#{NumberText.Of(rank)}";
        verdict.Say(hasWon ? "TOURNAMENT_WON" : "TOURNAMENT_LOST");
        ClaimButton!.Caption.Say(hasWon ? "TOURNAMENT_CLAIM" : "CONTINUE");
    }
}
