using Tumbrix.Gameplay.Levels;
using Tumbrix.Ui.Shared.Multiplying;

namespace Tumbrix.Ui.LevelFlow.Defeat;

/// <summary>The screen of a lost level, with a bonus for a video or the multiplier spinner. Without the spinner a tap anywhere leaves it.</summary>
[OnLayer(ScreenLayer.Panels, order: 60)]
sealed class GameOverPanel : DefeatScreen, IHasSpinnerWidget
{
    const float ContinueDelay = 2;

    Panel summary = null!;
    DefeatBonusView bonusCoinsArea = null!;
    Element tapToContinue = null!;
    Button continueButton = null!;
    SpinnerWidget spinnerWidget = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    MultiplySpinnerConfig SpinnerConfig => remoteConfigsManager.MultiplySpinnerConfig;

    protected override Element Sketch() =>
        Stack(
            Shade(tap: Continue).Cover(-200),
            Column(
                    summary = Summary().With(bonusCoinsArea = Insert<DefeatBonusView>(), tapToContinue = Stack(Note("TAP_TO_CONTINUE"))),
                    continueButton = BigPush(Onward, "TRY_AGAIN", "ui/retry").OnTap(Continue),
                    spinnerWidget = Insert<SpinnerWidget>().Hidden()
                )
                .Pad(0, 120, 0, 0)
        );

    public void AfterSpinnerWidget() => Leave();

    public override void Sample()
    {
        base.Sample();
        bonusCoinsArea.Sample();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        summary.OnTap(Continue);
        // A tap that just misses the bonus's button must not throw the bonus away.
        bonusCoinsArea.OnTap(() => bonusCoinsArea.Bump());
        spinnerWidget.Create(this, isLevelComplete: false);
    }

    protected override void OnOpening()
    {
        base.OnOpening();
        var gems = LevelResourceManager.GetCollectedGemsBeforeDie();
        bool spins = SpinnerConfig.EnabledInLose && gems >= SpinnerConfig.BonusDiamondsAfter;
        bonusCoinsArea.IsShown = false;
        spinnerWidget.IsShown = false;
        tapToContinue.IsShown = !spins;
        continueButton.IsShown = !spins;
        NameTheWayOut();
        if (spins)
            spinnerWidget.Show(SpinnerCoins(), gems);
        else if (SpinnerConfig.EnabledInLose)
            continueButton.Arrive();
        else
        {
            bonusCoinsArea.Offer();
            continueButton.Arrive(bonusCoinsArea.IsShown ? ContinueDelay : Motions.CountSeconds);
        }
    }

    /// <summary>A camp on the map is fought for only once.</summary>
    void NameTheWayOut()
    {
        bool canRetry = levelManager.Model?.Parameters.LevelType != LevelType.MapEvent;
        continueButton.Caption.Say(canRetry ? "TRY_AGAIN" : "CONTINUE");
        continueButton.Icon.Sprite = canRetry ? "ui/retry" : "nav/map";
    }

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
