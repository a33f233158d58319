/*
 * Chooses at each opening between three endings of a lost level: the spinner, the continue button
 * alone, or the button with a bonus offer. Taps on the shade, the summary and the button all go to
 * Continue, which leaves through the base class. While the spinner is shown Continue does nothing,
 * and the spinner's own callback leaves instead.
 */
using Tumbrix.Ui.Shared.Multiplying;

namespace Tumbrix.Ui.LevelFlow.Defeat;

/// <summary>
/// The screen of a lost level. It can offer the multiplier spinner or a bonus. Without the spinner, a tap outside the bonus closes the
/// screen.
/// </summary>
[OnLayer(ScreenLayer.Panels, order: 60)]
sealed class GameOverPanel : DefeatScreen, IHasSpinnerWidget
{
    const float ContinueDelay = 2;

    Panel summary = null!;
    DefeatBonusView bonusCoinsArea = null!;
    Button continueButton = null!;
    SpinnerWidget spinnerWidget = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    MultiplySpinnerConfig SpinnerConfig => remoteConfigsManager.MultiplySpinnerConfig;

    protected override Element Sketch() =>
        Stack(
            Shade(tap: Continue).Cover(-200),
            Column(
                    summary = Summary().With(bonusCoinsArea = Insert<DefeatBonusView>()),
                    continueButton = BigPush(Onward, "CONTINUE").OnTap(Continue),
                    spinnerWidget = Insert<SpinnerWidget>().Hidden()
                )
                .Pad(0, 120, 0, 0)
        );

    /// <summary>
    /// Calls Leave directly, since Continue would refuse while the spinner is still shown.
    /// </summary>
    public void AfterSpinnerWidget() => Leave();

    public override void Sample()
    {
        base.Sample();
        bonusCoinsArea.Sample();
    }

    protected override void OnCreated()
    {
        summary.OnTap(Continue);
        // A tap that just misses the bonus's button must not throw the bonus away.
        bonusCoinsArea.OnTap(() => bonusCoinsArea.Bump());
        spinnerWidget.Create(this, isLevelComplete: false);
    }

    protected override void OnOpening()
    {
        base.OnOpening();
        var gems = LevelResourceManager.GetCollectedGemsBeforeDie();
        // The limit itself counts: if BonusDiamondsAfter is 10, 10 gems bring the spinner and 9
        // don't.
        bool spins = SpinnerConfig.EnabledInLose && gems >= SpinnerConfig.BonusDiamondsAfter;
        bonusCoinsArea.IsShown = false;
        spinnerWidget.IsShown = false;
        continueButton.IsShown = !spins;
        // If the spinner is enabled but the gems fall short, no bonus is offered either; that
        // needs the spinner to be switched off for lost levels.
        if (spins)
            spinnerWidget.Show(SpinnerCoins(), gems);
        else if (SpinnerConfig.EnabledInLose)
            continueButton.Arrive();
        else
        {
            bonusCoinsArea.Offer();
            // Must follow Offer, which decides whether the bonus is shown and so which delay
            // applies.
            continueButton.Arrive(bonusCoinsArea.IsShown ? ContinueDelay : Motions.CountSeconds);
        }
    }

    /// <summary>
    /// For example, 600 coins with a multiplier of 2 and a divider of 3 give 400.
    /// </summary>
    SuperNumber SpinnerCoins() =>
        LevelResourceManager.GetAllCollectedCoinsBeforeDie()
        * remoteConfigsManager.EconomyConfig.BonusCoinsMultiplier
        / SpinnerConfig.BonusCoinsDivider;

    void Continue()
    {
        if (!spinnerWidget.IsShown)
            Leave();
    }
}
