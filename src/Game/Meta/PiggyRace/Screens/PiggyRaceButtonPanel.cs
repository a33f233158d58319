/*
 * Shows the look that belongs to the race's state, and plays the homecoming of coins collected in
 * a level. Refresh runs on opening and on every race update; it picks the look and then either
 * starts BringCoinsHome or goes straight to Finish. While the animation runs, IsProgressAnimation
 * makes Refresh return at once, so the coroutine ends the animation and refreshes again itself.
 * Closing the button also ends the animation.
 */
using Tumbrix.Gameplay.Levels.Rewards;
using Tumbrix.Meta.Leagues.Screens;
using Tumbrix.Ui.Shared.Nesting;
using Tumbrix.Ui.Shared.Queueing;
using Tumbrix.Ui.Shared.SideButtons;

namespace Tumbrix.Meta.PiggyRace.Screens;

/// <summary>The race's side button, with a look for each state. After a level, the collected coins fly into the button.</summary>
public sealed class PiggyRaceButtonPanel : UISideButton
{
    const string Pig = "piggy/pig";
    const string Name = "PIGGY_RACE_SIDE_BUTTON";
    /// <summary>
    /// The delay and the ring's 0.75 seconds add up to 1.75, the length of the coin shower, so both
    /// end at about the same time.
    /// </summary>
    const float ProgressDelay = 1;
    const float ProgressSeconds = 0.75f;

    Dictionary<PiggyRaceEventState, SideEventButtonState> states = [];
    /// <summary>
    /// Its order is raised during the show, to bring the button in front of the menu, and set back
    /// to null afterwards.
    /// </summary>
    Canvas lift = null!;
    PiggyCoinShower shower = null!;

    [Inject]
    readonly ServerPiggyRaceManager serverPiggyRaceManager = null!;

    [Inject]
    readonly PiggyRaceHintController piggyRaceHintController = null!;

    [Inject]
    readonly LevelResourceManager levelResourceManager = null!;

    [Inject]
    readonly LeaguePopupsController leaguePopupsController = null!;

    [Inject]
    readonly PopupQueueManager popupQueueManager = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    /// <summary>
    /// Matches the one look that Sketch leaves visible, so CurrentState is valid before the first
    /// Refresh.
    /// </summary>
    PiggyRaceEventState shownState = PiggyRaceEventState.PlayerInEvent;

    internal bool IsProgressAnimation { get; private set; }

    SideEventButtonState CurrentState => states[shownState];
    PiggyRaceMember Player => serverPiggyRaceManager.CurrentPiggyTable!.PlayerMember;

    protected override Element Sketch()
    {
        states = new()
        {
            [PiggyRaceEventState.AnticipationTime] = Insert<SideEventButtonState>().Wearing("grey", Pig, Name).Hidden(),
            [PiggyRaceEventState.EventRunningWithoutPlayer] = Insert<SideEventButtonState>().Wearing("purple", Pig, Name).Hidden(),
            [PiggyRaceEventState.MatchMaking] = Insert<SideEventButtonState>().Wearing("blue", Pig, Name).Hidden(),
            [PiggyRaceEventState.PlayerInEvent] = Insert<SideEventButtonState>().Wearing("purple", Pig, Name),
            [PiggyRaceEventState.Claimable] = Insert<SideEventButtonState>().Wearing("green", Pig, Name).Hidden(),
        };
        return Stack(
            Stack([.. states.Values]).Also(it => lift = it.Object.Add<Canvas>()),
            shower = Insert<PiggyCoinShower>().Straddle(Anchor.Center).Hidden()
        );
    }

    internal void Refresh()
    {
        if (IsProgressAnimation)
            return;
        // A state without a look closes the button. This check has to come before shownState
        // changes, because CurrentState looks that state up in the dictionary.
        if (!states.ContainsKey(serverPiggyRaceManager.State))
        {
            Log.Warning($"Not found proper UI state for piggy state: {serverPiggyRaceManager.State}");
            Close();
            return;
        }
        shownState = serverPiggyRaceManager.State;
        foreach (var (state, look) in states)
            look.SetShown(state == shownState);
        CurrentState.SetOnClick(OnButtonClicked);
        if (shownState != PiggyRaceEventState.Claimable)
            CurrentState.BindTimer(serverPiggyRaceManager.CurrentTimer);
        // Offline, the count is not cleared, so the coins can still fly in at a later Refresh.
        if (levelResourceManager.CollectedInLevelPiggyCoins >= 1 && Network.IsReachable)
            Start(BringCoinsHome());
        else
            Finish();
    }

    public override void Sample() => CurrentState.Sample();

    protected override void OnOpening()
    {
        serverPiggyRaceManager.OnRefresh += Refresh;
        WhileOpen.OnClear(() => serverPiggyRaceManager.OnRefresh -= Refresh);
        Refresh();
    }

    protected override void OnClosed() => EndAnimation();

    IEnumerator<Wait> BringCoinsHome()
    {
        // Set before the first wait, so that race updates during the waits do not redraw the
        // button or start a second run.
        IsProgressAnimation = true;
        var from = Player.LastSeenRank;
        CurrentState.SetBadgeVisibility(false);
        Show(from.PlaceIndex, from.TierProgress);
        if (leaguePopupsController.IsLevelPopupVisible())
            yield return leaguePopupsController.WaitWhileLevelPopupIsOpened();

        // A new button gets its place on the screen only in the next frame. The coins also wait until nothing covers the menu.
        do yield return Wait.Frame;
        while (popupQueueManager.IsPopupInFront || uiManager.IsInputBlocked || FreeRoom.IsCelebrating);
        lift.Order = PiggyCoinShower.Order;
        Start(shower.Play(levelResourceManager.CollectedInLevelPiggyCoins, CurrentState.IconImage.Transform));
        // The shower already has its amount as an argument. Without this reset, the Refresh at the
        // end would start the whole animation again.
        levelResourceManager.CollectedInLevelPiggyCoins = 0;
        yield return Wait.Seconds(ProgressDelay);
        audioManager.PlaySound("Oink");
        CurrentState.IconImage.Bump();
        // The current rank is read only now, after the waits, so the ring runs to the newest
        // value.
        yield return Progress(from, Player.CurrentRank).Done;
        // Must come before Refresh, which does nothing while the animation flag is set.
        EndAnimation();
        Refresh();
    }

    /// <summary>When the player has reached a higher stage, the ring fills up and begins again.</summary>
    Tween Progress(PiggyRaceRank from, PiggyRaceRank to)
    {
        // From stage 1 at 0.8 to stage 2 at 0.3, the end is 1.3. Halfway the value is 1.05, which
        // the remainder turns into 0.05. A jump over several stages still makes just one extra
        // turn.
        float end = to.TierProgress + (to.TierIndex > from.TierIndex ? 1 : 0);
        return Tween
            .Value(0, 1, ProgressSeconds, part =>
                Show(Mathf.RoundToInt(float.Lerp(from.PlaceIndex, to.PlaceIndex, part)), float.Lerp(from.TierProgress, end, part) % 1)
            )
            .Ease(Ease.Linear)
            .Tag(this)
            .TiedTo(Object);
    }

    void EndAnimation()
    {
        // Stops the ring's tween, which is tagged with this button. The coin flights carry the
        // shower's own tag and end when the shower is disabled.
        Tween.KillAll(this);
        IsProgressAnimation = false;
        shower.IsShown = false;
        lift.Order = null;
    }

    void Finish()
    {
        Show(Player.CurrentRank.PlaceIndex, Player.CurrentRank.TierProgress);
        CurrentState.SetBadgeVisibility(serverPiggyRaceManager.IsHintActive || serverPiggyRaceManager.IsOver);
        piggyRaceHintController.ShowIfAny();
    }

    void Show(int place, float progress)
    {
        // Progress goes only to the look of a running race, while the place is also visible when
        // the prize can be claimed.
        if (shownState == PiggyRaceEventState.PlayerInEvent)
            CurrentState.SetProgress(progress);
        CurrentState.SetPlaceVisibility(shownState is PiggyRaceEventState.PlayerInEvent or PiggyRaceEventState.Claimable);
        // Places count from 0, so the leader sees 1.
        CurrentState.SetPlaceText(NumberText.Of(place + 1));
    }

    bool OnButtonClicked()
    {
        CurrentState.SetBadgeVisibility(false);
        serverPiggyRaceManager.TryShowPopup();
        return true;
    }
}
