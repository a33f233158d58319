/*
 * Presents the tournament with its duration and first prize, and starts it when the player
 * accepts. OnOpening takes the name and the duration from TournamentsManager and passes the
 * duration to Show, which Sample also uses with a fixed hour. Claim starts the tournament and goes
 * straight on into a level.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Rewards;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Tournament.Screens;

/// <summary>Invites the player to the tournament. Accepting starts a level at once.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class TournamentIntro : AbstractPopup
{
    Countdown timerText = null!;
    Label descriptionText = null!;
    RewardRow prize = null!;

    [Inject]
    readonly TournamentsManager tournamentsManager = null!;

    [Inject]
    readonly RewardManager rewardManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    protected override Element Sketch()
    {
        var panel = Panel(
            "TOURNAMENT_STAR",
            Stack(Rays(520), Icon("tournament/podium", 360)),
            timerText = Countdown(TimerFormat.Smart),
            descriptionText = Text(),
            DarkWell(Strong("TOURNAMENT_FIRST_PRIZE").Gold(), prize = Insert<RewardRow>()).Gaps(8),
            ClaimButton = BigPush(Onward, "TOURNAMENT_START")
        );
        // The title and the close button are handed to the base class's members, and OnOpening
        // relies on the title being there.
        TitleText = panel.Title;
        CloseButton = panel.Close.Hidden(false);
        return Stack(panel.Dark().Ribboned("orange"));
    }

    public override void Claim()
    {
        // If the tournament can't be started, no level begins and the popup just closes.
        if (tournamentsManager.StartTournament())
        {
            AudioManager.PlaySound("TournamentStart");
            // The level is generated before the game state changes, so that it exists when play
            // starts.
            levelManager.GenerateLevel();
            gameStateManager.ChangeGameState(GameState.StartPlay);
        }
        UI_Close();
    }

    public override void Sample() => Show(TimeSpan.FromHours(1));

    protected override void OnOpening()
    {
        base.OnOpening();
        TitleText!.Say(tournamentsManager.TournamentsConfig.TournamentName);
        Show(TimeSpan.FromSeconds(tournamentsManager.GetTournamentDurationInSeconds()));
    }

    /// <summary>
    /// The duration is the tournament's full length and not the time left, so the countdown gets a
    /// fixed value instead of being bound to a timer.
    /// </summary>
    void Show(TimeSpan duration)
    {
        timerText.Show(duration);
        descriptionText.Say("TOURNAMENT_DESCRIPTION_INTRO", duration.ToPrettyTimeFormat());
        prize.Show(rewardManager.GetTournamentChestReward(), this);
    }
}
