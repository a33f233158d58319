using Tumbrix.Meta.Chests;

namespace Tumbrix.Meta.Tournament.Screens;

/// <summary>The tournament's result, and the winner's chest.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class TournamentOver : TournamentTableScreen
{
    Element rewardChest = null!;
    Element rewardEmpty = null!;
    Label rankText = null!;
    Label verdict = null!;

    protected override Element Sketch() =>
        Stack(
            Framed(
                Row(
                        rankText = Shout(),
                        Stack(
                                rewardChest = Stack(Rays(420), Chest(ChestType.TournamentChest.PictureName(), 260)),
                                rewardEmpty = Icon("tournament/podium", 240)
                            )
                            .Sized(280, 270)
                    )
                    .Gaps(48),
                verdict = Text(),
                DarkWell(Table()).Pad(6, 6),
                ClaimButton = BigPush(Onward, "TOURNAMENT_CLAIM")
            )
        );

    public override void Claim()
    {
        AudioManager.PlaySound("Button");
        HapticsController.PlayButtonPress();
        TournamentsManager!.ClaimTournamentReward(rewardChest.Transform.Position, _ => rewardChest.Hidden());
    }

    public override void Sample()
    {
        base.Sample();
        ShowRank(2);
    }

    protected override void OnOpening()
    {
        base.OnOpening();
        ShowRank(TournamentsManager!.GetPlayerRank());
    }

    void ShowRank(int rank)
    {
        bool hasWon = rank == 1;
        rewardChest.IsShown = hasWon;
        rewardEmpty.IsShown = !hasWon;
        rankText.Text = $"#{NumberText.Of(rank)}";
        verdict.Say(hasWon ? "TOURNAMENT_WON" : "TOURNAMENT_LOST");
        ClaimButton!.Caption.Say(hasWon ? "TOURNAMENT_CLAIM" : "CONTINUE");
    }
}
