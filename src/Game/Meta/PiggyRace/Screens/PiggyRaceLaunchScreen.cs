/*
 * Switches one panel between an intro, where the player picks a mode and joins, and the rules.
 * Refresh chooses the view from the screen's properties and the race's state, and SetIntroState
 * and SetRulesState show or hide the parts. Rules can appear in three ways: through the
 * properties, after joining, or through the info button. Only the last sets
 * isShownRulesWhileAnticipation, which makes Close go back to the intro instead of closing the
 * screen.
 */
using Tumbrix.Meta.Leagues.Screens;

namespace Tumbrix.Meta.PiggyRace.Screens;

/// <summary>Announces the race and lets the player join it. With <c>true</c> in its properties, the screen shows the rules.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class PiggyRaceLaunchScreen : PiggyRaceBackgroundScreen
{
    const float ReturnDelay = 0.1f;

    Element introArea = null!;
    Element rulesArea = null!;
    Element pig = null!;
    Element modes = null!;
    PiggyRaceLaunchScreenModeToggle casualMode = null!;
    PiggyRaceLaunchScreenModeToggle competitiveMode = null!;
    Label phaseText = null!;
    Countdown timer = null!;
    PiggyRaceLaunchScreenPlayerCounter matchmakingCounter = null!;
    Button introCloseButton = null!;
    Button introInfoButton = null!;

    [Inject]
    readonly ServerPiggyRaceManager serverPiggyRaceManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    bool isShownRulesWhileAnticipation;

    /// <summary>
    /// False when the screen has no properties.
    /// </summary>
    bool IsOpenedOnRules => Properties?.AbstractBool == true;

    protected override Element Sketch()
    {
        BackgroundClose = Tappable(Stack(Pill(Strong("TAP_TO_CONTINUE")).Pad(36, 12).Pin(Anchor.Bottom, y: 210))).Cover();
        var panel = Framed(
            "PIGGY_RACE_TITLE",
            introArea = Intro(),
            rulesArea = Rules().Hidden(),
            introInfoButton = IconPush(Neutral, "ui/info").Pin(Anchor.TopLeft, -12, -30)
        );
        introCloseButton = panel.Close.OnTap(Close);
        introInfoButton.OnTap(OnInfoButtonClicked);
        return Stack(BackgroundClose, panel);
    }

    internal void Refresh()
    {
        // Rules opened with the info button stay until the player closes them, whatever the race
        // does meanwhile.
        if (isShownRulesWhileAnticipation)
            return;
        if (IsOpenedOnRules)
            SetRulesState();
        else
            SetIntroState(serverPiggyRaceManager.State);
    }

    /// <summary>Joins the race and shows the rules.</summary>
    public override void Claim()
    {
        AudioManager.PlaySound("Oink");
        // The casual mode joins the LOCAL race, whose multiplier is 1. Otherwise the player joins
        // the COMPETITIVE one, with the multiplier from the config.
        serverPiggyRaceManager.TryJoinEvent(casualMode.IsChosen ? PiggyRaceCategory.LOCAL : PiggyRaceCategory.COMPETITIVE);
        matchmakingCounter.ResetCounter();
        // The flag for the info button stays false here, so the next Close really closes the
        // screen.
        SetRulesState();
    }

    public override void Close()
    {
        if (!isShownRulesWhileAnticipation)
        {
            base.Close();
            return;
        }
        // Cleared before Refresh, which would otherwise return at once and leave the rules on the
        // screen.
        isShownRulesWhileAnticipation = false;
        Refresh();
    }

    public override void Sample() => SetIntroState(PiggyRaceEventState.EventRunningWithoutPlayer);

    protected override void OnOpening()
    {
        base.OnOpening();
        // Reset before Refresh, so that a flag left from an earlier showing cannot block the first
        // drawing.
        isShownRulesWhileAnticipation = false;
        Refresh();
        serverPiggyRaceManager.OnRefresh += OnRaceRefreshed;
    }

    protected override void OnClosed()
    {
        serverPiggyRaceManager.OnRefresh -= OnRaceRefreshed;
        timer.UnbindTimer();
        // A player who opened the screen just for the rules gets the event popup again after 0.1
        // seconds of real time, provided that the race's button is still visible.
        if (IsOpenedOnRules && serverPiggyRaceManager.IsVisibleButton)
            Tween.After(ReturnDelay, serverPiggyRaceManager.ShowEventPopup).OnRealTime();
    }

    static Element Rule(string icon, string key) => Card(Icon(icon, 150), Text(key).Align(Anchor.Left).Grow());

    Element Intro() =>
        Column(
                pig = Stack(Rays(460), Icon("piggy/pig", 300)).High(280),
                modes = Row(
                    casualMode = Mode("piggy/pig", "PIGGY_RACE_CASUAL").Also(it => it.IsActiveByDefault = true),
                    competitiveMode = Mode("piggy/pig-king", "PIGGY_RACE_COMPETITIVE")
                ),
                Text("PIGGY_RACE_DESCRIPTION"),
                Insert<CompetitorsRoulette>(),
                Row(phaseText = Strong().InPoints(40), timer = Countdown()),
                matchmakingCounter = Insert<PiggyRaceLaunchScreenPlayerCounter>(),
                ClaimButton = BigPush(Onward, "PIGGY_RACE_JOIN")
            )
            .FullWidth();

    Element Rules() =>
        Column(
                Rule("currency/piggy-coin", "PIGGY_RACE_RULE_COLLECT"),
                Rule("pack/diamonds-3", "PIGGY_RACE_RULE_STAGES"),
                Rule("currency/cup", "PIGGY_RACE_RULE_SHARE"),
                CloseButton = BigPush(Onward, "CONTINUE")
            )
            .FullWidth();

    PiggyRaceLaunchScreenModeToggle Mode(string icon, string key)
    {
        var mode = Insert<PiggyRaceLaunchScreenModeToggle>().Showing(icon, key);
        // Makes the two toggles exclusive. The fields are read at the time of the tap, when both
        // are assigned; while Mode runs, they are not yet.
        mode.Toggle.OnTap(() =>
        {
            casualMode.IsChosen = mode == casualMode;
            competitiveMode.IsChosen = mode == competitiveMode;
        });
        return mode;
    }

    void SetRulesState()
    {
        // With the intro's close button and the background gone, the rules' own button is the way
        // on.
        introArea.IsShown = introCloseButton.IsShown = introInfoButton.IsShown = BackgroundClose!.IsShown = false;
        rulesArea.IsShown = true;
    }

    /// <summary>
    /// While the race is open, the player can pick a mode, join or use the panel's close button.
    /// Before the start, the modes are visible but locked, and the info button appears. During
    /// matchmaking, the pig and the counter replace the modes. In both of these cases, a tap on the
    /// background closes the screen.
    /// </summary>
    void SetIntroState(PiggyRaceEventState state)
    {
        bool isOpen = state == PiggyRaceEventState.EventRunningWithoutPlayer;
        bool isMatching = state == PiggyRaceEventState.MatchMaking;
        introArea.IsShown = true;
        rulesArea.IsShown = false;
        modes.IsShown = !isMatching;
        pig.IsShown = isMatching;
        casualMode.SetInteractable(isOpen);
        // Casual pays the plain rewards, in line with the multiplier of 1 in PiggyRacePrizes.
        casualMode.Promise(1);
        competitiveMode.SetInteractable(isOpen);
        competitiveMode.Promise(remoteConfigsManager.PiggyRaceConfig.CompetitiveRewardModifier);
        phaseText.Say(isOpen ? "PIGGY_RACE_TIME_LEFT" : "PIGGY_RACE_STARTS_IN");
        timer.BindTimer(serverPiggyRaceManager.CurrentTimer);
        ClaimButton!.IsShown = introCloseButton.IsShown = isOpen;
        BackgroundClose!.IsShown = !isOpen;
        introInfoButton.IsShown = state == PiggyRaceEventState.AnticipationTime;
        matchmakingCounter.IsShown = isMatching;
        if (isMatching)
            matchmakingCounter.ContinueCounter(serverPiggyRaceManager.CurrentTimer);
    }

    void OnInfoButtonClicked()
    {
        // Set together with the rules view, so that Close knows to return to the intro.
        isShownRulesWhileAnticipation = true;
        SetRulesState();
    }

    /// <summary>
    /// Handles the start of the race while the screen is open: the join button is still hidden
    /// then, so the player is not choosing, and Refresh turns the waiting view into the joining
    /// one. Updates in other states leave the screen as it is.
    /// </summary>
    void OnRaceRefreshed()
    {
        // A player who is choosing between the races is not interrupted.
        bool isChoosing = introArea.IsShown && ClaimButton!.IsShown;
        if (serverPiggyRaceManager.State == PiggyRaceEventState.EventRunningWithoutPlayer && !isChoosing)
            Refresh();
    }
}
