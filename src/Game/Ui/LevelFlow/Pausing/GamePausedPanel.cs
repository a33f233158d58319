using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.Perks.Screens;
using Tumbrix.Ui.LevelFlow.Gauges;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Pausing;

/// <summary>
/// Covers the field while the game is paused. A tap resumes the game, unless it hits a perk or comes right after the pause began.
/// </summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class GamePausedPanel : GameScreen, IWarmedAtStart
{
    const float DeafSeconds = 0.25f;

    Panel panel = null!;
    Element defaultPauseSection = null!;
    AttemptProgressView progress = null!;
    PerksCollectedSection perksSection = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly PerksManager perksManager = null!;

    double openedAt;

    public override Color BackgroundColor => Dusk;

    protected override Element Sketch() =>
        Stack(
            Shade(tap: Resume).Tint(Color.Clear),
            panel = Panel(
                    "PAUSED",
                    defaultPauseSection = Stack(Icon("ui/round-blue", 160), Icon("ui/pause", 96)),
                    perksSection = Insert<PerksCollectedSection>().Hidden(),
                    progress = Insert<AttemptProgressView>(),
                    BigPush(Onward, "CONTINUE", "ui/play").Named("ResumeButton").OnEscape().OnTap(Resume)
                )
                .Ribboned("blue")
                .OnTap(Resume)
                // The panel is a little below the middle, because a long list of perks would otherwise reach the wallet.
                .Pin(Anchor.Center, y: -45)
        );

    public override void Sample() => progress.Sample();

    protected override void OnOpening()
    {
        bool isPerksUI = perksManager.IsMinLevelPassed;
        perksSection.IsShown = isPerksUI;
        defaultPauseSection.IsShown = !isPerksUI;
        RequiresInventoryAbove = isPerksUI;
        openedAt = Time.RealNow;
        if (isPerksUI)
            perksSection.Show(parentScreen: this);
        panel.Wide(isPerksUI ? 960 : 840).Arrive();
        progress.Show();
        // With five rows of perks and the progress, the panel would be higher than the screen.
        progress.IsShown &= !perksSection.HasFiveRows;
    }

    protected override void OnClosed()
    {
        if (perksSection.IsShown)
            perksSection.Hide();
    }

    internal void Resume()
    {
        if (Time.RealNow - openedAt >= DeafSeconds && gameStateManager.ActiveState == GameState.Paused)
            gameStateManager.ChangeGameState(GameState.Playing);
    }
}
