using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Surroundings;
using Tumbrix.Meta.Offers.Endless;
using Tumbrix.Meta.PiggyRace;
using Tumbrix.Ui.LevelFlow.Start;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Victory;

/// <summary>The base of both screens that can follow a won level, with confetti, a banner and a progress bar.</summary>
public abstract class VictoryScreen : GameScreen<LevelCompletePanelProperties>
{
    const float MissileWaitTime = 1;
    const float SwapSeconds = 1.5f;

    // In canvas units.
    const float Top = 140;
    const float SpreadTop = 300;
    const float RoomForCannon = 430;

    Element content = null!;
    VictoryBanner banner = null!;
    Element gap = null!;
    VictoryProgress progress = null!;
    Element confettiHolder = null!;
    Particles oldConfetti = null!;

    [Inject]
    protected readonly RemoteConfigsManager RemoteConfigsManager = null!;

    [Inject]
    protected readonly ServerPiggyRaceManager ServerPiggyRaceManager = null!;

    [Inject]
    readonly FxManager fxManager = null!;

    [Inject]
    readonly ThemeManager themeManager = null!;

    [Inject]
    readonly StartPanelController startPanelController = null!;

    [Inject]
    readonly LogoPanelController logoPanelController = null!;

    [Inject]
    readonly EndlessIapEventsManager endlessIapEventsManager = null!;

    SceneObject? newWinEffect;
    Tween nextStep;
    Tween gathering;

    /// <summary>The landscape of the level that was won, until the scenery changes.</summary>
    Landscape? wonIn;

    /// <summary>How far the content is spread over the screen, from 0 to 1. <see cref="Spread"/> sets it.</summary>
    protected float Share { get; private set; }

    /// <summary>A shade between the field and the content.</summary>
    protected Picture Fade { get; private set; } = null!;

    /// <summary>Whether the loot is about to fly to the counters. Meanwhile, a change of scenery doesn't hide the content.</summary>
    protected virtual bool HoldsTakings => false;

    Landscape? Landscape => themeManager.GetThemeObject()?.Landscape;

    public override void Sample()
    {
        banner.Sample();
        progress.Sample();
    }

    /// <summary>Makes the progress bar. Each screen decides where the bar stands.</summary>
    protected Element Progress() => progress = Insert<VictoryProgress>();

    /// <summary>Returns the whole sketch, with the given parts below the banner.</summary>
    protected Element Celebration(params ReadOnlySpan<Element> parts) =>
        Stack(
            Fade = Shade().Hidden(),
            // The sort group keeps the effect behind the texts.
            confettiHolder = Stack().Straddle(Anchor.Center).Also(it => it.Object.Add<SortGroup>()),
            Stack().Straddle(Anchor.Top, y: -40).Also(it => oldConfetti = it.Object.Spray("victory-confetti")),
            content = Column(banner = Insert<VictoryBanner>(), gap = Space(0)).With(parts).Gaps(4).Pin(Anchor.Top, y: Top)
        );

    protected override void OnOpening()
    {
        Fade.IsShown = false;
        gathering.Kill();
        Spread(0);
        wonIn = Landscape;
        content.FadeIn();
        banner.Play();
        progress.Play();
        // The new effect is made only once, because it plays again whenever the screen is switched on.
        if (RemoteConfigsManager.FxExtraConfig.FxNewLevelCompleteFeedback)
            newWinEffect ??= fxManager.GetVFXUiConfetti(confettiHolder.Transform);
        else
            oldConfetti.Play();
    }

    // When the menu shows the next level's scenery, the old level's banner has to go.
    protected override void OnLateUpdate()
    {
        if (wonIn is null || wonIn == Landscape || HoldsTakings)
            return;
        wonIn = null;
        content.FadeOut();
    }

    protected override void OnClosed()
    {
        nextStep.Kill();
        startPanelController.Close();
    }

    /// <summary>Sets how far the content is spread, from 0 to 1. At 1, there is room for the cannon below the banner.</summary>
    protected virtual void Spread(float share)
    {
        Share = share;
        gap.High(RoomForCannon * share);
        content.Pin(Anchor.Top, y: float.Lerp(Top, SpreadTop, share));
    }

    protected void SetCanSkipAfter(float seconds) => Schedule(seconds, SetCanSkip);

    protected virtual void SetCanSkip()
    {
        Schedule(SwapSeconds - Motions.LeaveSeconds, () => content.FadeOut(OpenMenuBanner));
        gathering = Tween.Value(Share, 0, Motions.ArriveSeconds, Spread).OnRealTime().TiedTo(Object);
        Properties?.CanSkip();
        Properties?.AfterComplete();
    }

    /// <summary>Brings up the menu after the player has finished with the spinner or the loot.</summary>
    protected void AfterOffer()
    {
        Fade.FadeOut();
        endlessIapEventsManager.UpdateEvent();
        if (ServerPiggyRaceManager.TryShowButton())
            SetCanSkipAfter(MissileWaitTime);
        else
            SetCanSkip();
        Properties?.AfterComplete();
    }

    protected void Schedule(float seconds, Action step)
    {
        nextStep.Kill();
        nextStep = Tween.After(seconds, step).OnRealTime().TiedTo(Object);
    }

    void OpenMenuBanner()
    {
        if (IsVisible)
            logoPanelController.Open();
    }
}
