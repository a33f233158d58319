using Tumbrix.Desktop.Local;
using Tumbrix.Gameplay.Boosters.Screens;
using Tumbrix.Gameplay.Perks.Screens;
using Tumbrix.Meta.MapEvent.Screens;
using Tumbrix.Ui.LevelFlow.Start;
using Tumbrix.Ui.LevelFlow.Tutorials;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.Queueing;

namespace Tumbrix.Autoplay;

/// <summary>
/// Taps through all screens that come up on the way to a goal. Fails if the goal isn't reached within a minute, and names the open screens.
/// </summary>
public sealed class Wayfinder(Driver driver)
{
    const float PatienceSeconds = 60;
    const float GlanceSeconds = 0.15f;

    /// <summary>The buttons that lead on from a screen. The first one that can be reached is tapped.</summary>
    public static readonly string[] WaysOn =
    [
        "OkButton",
        "NO_THANKS",
        "RetryButton",
        "TournamentOver/ClaimButton",
        "PiggyRaceRewardNew/ClaimButton",
        "MapEventFinishScreen/ClaimButton",
        "SkipButton",
        "Continue",
        "CONTINUE",
        "ContinueButton",
        "TAP_TO_CONTINUE",
        "CloseButton",
        "IntroCloseButton",
        "Close",
        "MainPanel",
        "DestroyableFloorIntroPanel",
    ];

    static readonly string[] Videos =
    [
        "FreeReviveNewStyleButton",
        "VideoButton/Button",
        "LuckyWheelButton",
        "SpinButton",
        "DefeatBonusView/ClaimButton",
        "AnotherButton",
        "MultiplyButton",
    ];

    public Driver Driver => driver;

    /// <summary>Whether the wayfinder also accepts offers that cost a video or a ticket.</summary>
    public bool WatchesVideos { get; init; }

    /// <summary>Called whenever the wayfinder looks at the screen.</summary>
    public Action? Looks { get; init; }

    /// <summary>Whether the player can start a level with PLAY or with a press on the tutorial.</summary>
    internal static bool IsInMenu =>
        IsClear && !IsAwayFromBattleTab && (Ui.IsVisible<StartButtonPanel>() || Ui.IsVisible<FtueTutorialPanel>());

    public static bool IsOnMap => IsClear && Ui.IsVisible<MapPanel>();

    /// <summary>Whether no popup, video or transition is in the way.</summary>
    static bool IsClear => !ProjectContext.Container.Get<PopupQueueManager>().IsPopupInFront && !Ui.IsInputBlocked && !IsVideoRunning;

    static IUiManager Ui => ProjectContext.Container.Get<IUiManager>();
    static string OpenScreens => string.Join(", ", Scene.All<UIScreenBase>().Select(screen => screen.Object.Name));
    static bool IsVideoRunning => Scene.All<SponsorCard>().Count > 0;
    static bool IsAwayFromBattleTab => Ui.GetScreen<NavBarPanel>() is { SelectedTab: not NavBarTabType.Battle };

    public void GoToMenu() => GoOnUntil(() => IsInMenu, "The menu");

    /// <summary>Goes to the menu and taps this button there until the screen is open.</summary>
    public void Open<T>(string button)
        where T : UIScreenBase
    {
        GoToMenu();
        TapInMenu(() => Ui.IsVisible<T>(), typeof(T).Name, button);
        driver.Until(() => !Ui.IsInputBlocked, what: $"The opening of {typeof(T).Name}");
        Looks?.Invoke();
    }

    /// <summary>Taps the first of these buttons that the menu has, until <paramref name="isDone"/> returns true.</summary>
    public void TapInMenu(Func<bool> isDone, string effect, params string[] buttons) =>
        Repeat(isDone, effect, () => _ = IsInMenu ? StaysInMenu() && buttons.Any(driver.TryTap) : GoOn());

    public void GoOnUntil(Func<bool> isThere, string place) => Repeat(isThere, place, () => GoOn());

    /// <summary>
    /// Taps a button that may play a video, and goes on through what follows until the player is back on the same screen.
    /// </summary>
    public void Take(string button)
    {
        var popups = OpenPopups.All();
        driver.Tap(button);
        driver.Wait(GlanceSeconds);
        GoOnUntil(() => !IsVideoRunning && !Ui.IsInputBlocked && !OpenPopups.All().Except(popups).Any(), $"The end of {button}");
    }

    void Repeat(Func<bool> isDone, string what, Action step)
    {
        for (double end = Time.RealNow + PatienceSeconds; ; )
        {
            Looks?.Invoke();
            if (isDone())
                return;
            if (Time.RealNow > end)
                driver.Until(isDone, seconds: 0, $"Stuck for {PatienceSeconds} s on {OpenScreens}. {what}");
            step();
            for (int frames = Time.FramesIn(GlanceSeconds); frames > 0 && !isDone(); frames -= 3)
                driver.Step(3);
        }
    }

    /// <summary>
    /// Waits a moment, since some popups open another one shortly after they have closed. Returns whether the menu is still free.
    /// </summary>
    bool StaysInMenu()
    {
        driver.Wait(2 * GlanceSeconds);
        return IsInMenu;
    }

    /// <summary>Taps something that leads on from the screen in front. Returns false if there is nothing to tap now.</summary>
    public bool GoOn()
    {
        if (IsVideoRunning || Ui.IsInputBlocked)
            return false;
        // A popup can cover the cards, for example the explanation at the very first choice.
        if (Chooser.IsAsked)
            return ChoosePerk() || driver.TryTap("Continue");
        if (Chooser.Boosters?.Buttons.FirstOrDefault(IsWanted) is { } booster)
            return driver.TryTap(booster.Object.Name);
        return (WatchesVideos && (Videos.Any(driver.TryTap) || KeepPerkForVideo()))
            || WaysOn.Any(driver.TryTap)
            || (IsAwayFromBattleTab && driver.TryTap("BattleTab"));
    }

    bool ChoosePerk()
    {
        var card = Chooser.RarestFreeCard;
        if (WatchesVideos && Chooser.Cards.Any(it => it is PerkChooseButton { IsRolling: true }))
            return false;
        if (WatchesVideos && driver.TryTap("ClaimAll"))
            return true;
        if (WatchesVideos && Chooser.Cards.FirstOrDefault(it => it.IsRewardedVideoState) is { } extra)
            card = extra;
        return card is not null && Tap(card);
    }

    bool IsWanted(BoosterLevelStartButton booster) =>
        Chooser.CostsNothing(booster) || (WatchesVideos && booster is { IsEquipped: false, Mode: AvailabilityMode.RvOrRuradu });

    bool KeepPerkForVideo() =>
        Ui.IsVisible<PerksLostPopup>()
        && Ui.GetScreen<PerksLostPopup>()!.Cards.FirstOrDefault(it => it.IsRewardedVideoState) is { } card
        && Tap(card);

    bool Tap(PerkButton card) => driver.TryTap($"{card.Object.Name}/{card.Button.Object.Name}");
}
