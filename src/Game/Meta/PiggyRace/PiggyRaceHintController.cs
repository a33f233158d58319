/*
 * Picks the one hint that is worth showing and puts it beside the race's button. RefreshStatus
 * compares the race with the saved record and stores a pending hint, ShowIfAny displays it at a
 * good moment and marks it as shown, and SetSeen drops it and takes the present rank as the new
 * base. Clear forgets all of this for the next race. The saved record is shared by all these
 * methods, and each change is followed by a save.
 */
using Tumbrix.Meta.PiggyRace.Screens;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.SideButtons;

namespace Tumbrix.Meta.PiggyRace;

/// <summary>Shows hints about the piggy race in a bubble beside the race's button.</summary>
sealed class PiggyRaceHintController : IInitializable
{
    [Inject]
    readonly ServerPiggyRaceManager serverPiggyRaceManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly UISideButtonsController uiSideButtonsController = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    /// <summary>
    /// Limits the overtaken hint until the game next enters Waiting or LevelComplete. It isn't
    /// saved, so a restart clears it too.
    /// </summary>
    bool hasShownOvertakenOnce;

    PiggyRaceHintStatusData Data => playerDataManager.Get<PiggyRaceHintStatusData>();
    PiggyRaceRank Rank => serverPiggyRaceManager.CurrentPiggyTable?.PlayerMember.CurrentRank ?? default;

    /// <summary>
    /// The word "or" joins the states into one pattern, so the conditions on the button and the
    /// navigation bar apply to all three states. A missing navigation bar counts as having no hint.
    /// </summary>
    bool IsGoodMoment =>
        gameStateManager.ActiveState is GameState.Waiting or GameState.GameOver or GameState.LevelComplete
        && uiSideButtonsController.GetButton<PiggyRaceButtonPanel>(includeInactive: true) is { IsOpened: true, IsProgressAnimation: false }
        && uiManager.GetScreen<NavBarPanel>()?.HasActiveHint != true;

    public void Init() =>
        signalHub
            .Get<GameStateChangedSignal>()
            .AddListener((_, next) => hasShownOvertakenOnce &= next is not (GameState.Waiting or GameState.LevelComplete));

    /// <summary>The most important news replaces the pending hint; without news, that hint stays.</summary>
    public void RefreshStatus()
    {
        // The first matching line wins, so the order is the order of importance. A higher index is
        // a worse place: with a previous place of 4 and a present one of 7 the hint is Overtaken,
        // even if the player has reached a new stage as well.
        Data.CurrentHint = serverPiggyRaceManager.State switch
        {
            _ when Data.PreviousPlace < Rank.PlaceIndex => HintType.Overtaken,
            _ when Data.PreviousTier < Rank.TierIndex => HintType.NewStage,
            PiggyRaceEventState.PlayerInEvent when !Data.IsMatchmakingOverShown => HintType.MatchmakingOver,
            PiggyRaceEventState.EventRunningWithoutPlayer when !Data.IsRunningWithoutPlayerShown => HintType.RunningWithoutPlayer,
            PiggyRaceEventState.AnticipationTime when !Data.IsAnticipationShown => HintType.Anticipation,
            _ => Data.CurrentHint,
        };
        Save();
    }

    /// <summary>Shows the pending hint if the moment is right. This doesn't remove the badge from the race's button.</summary>
    public void ShowIfAny()
    {
        // The moment is checked first because TakeText marks the hint as shown. The other way
        // round, a hint could be used up without being seen.
        if (!IsGoodMoment || TakeText() is not { } key)
            return;
        Save();
        uiSideButtonsController.ShowButtonHint<PiggyRaceButtonPanel>(Localization.GetTranslation(key));
    }

    public void SetSeen()
    {
        Data.CurrentHint = HintType.None;
        // The present rank becomes the base, so only a further stage or a further loss of places
        // counts as news.
        Data.PreviousTier = Rank.TierIndex;
        Data.PreviousPlace = Rank.PlaceIndex;
        Save();
    }

    public void Clear()
    {
        Data.CurrentHint = HintType.None;
        // Without this reset, the hints already shown in one race would stay silent in the next.
        Data.IsAnticipationShown = Data.IsRunningWithoutPlayerShown = Data.IsMatchmakingOverShown = false;
        Data.PreviousTier = Data.PreviousPlace = 0;
        Save();
    }

    /// <summary>Returns the text key of the pending hint, and marks the hint as shown. Returns null if no hint is due.</summary>
    string? TakeText()
    {
        var data = Data;
        // Showing a hint leaves CurrentHint as it is, so each case checks again whether its hint
        // is still due. A second call for the same news therefore returns null.
        switch (data.CurrentHint)
        {
            case HintType.Anticipation when !data.IsAnticipationShown:
                data.IsAnticipationShown = true;
                return "PIGGY_HINT_ANTICIPATION";
            case HintType.RunningWithoutPlayer when !data.IsRunningWithoutPlayerShown:
                data.IsRunningWithoutPlayerShown = true;
                return "PIGGY_HINT_RUNNING_WITHOUT_PLAYER";
            case HintType.MatchmakingOver when !data.IsMatchmakingOverShown:
                data.IsMatchmakingOverShown = true;
                return "PIGGY_HINT_MATCHMAKING_OVER";
            case HintType.NewStage when Rank.TierIndex > data.PreviousTier:
                // News of a stage implies that the race is on, so the hint about the end of
                // matchmaking is no longer needed. The overtaken case does the same.
                data.IsMatchmakingOverShown = true;
                data.PreviousTier = Rank.TierIndex;
                return "PIGGY_HINT_NEW_STAGE";
            case HintType.Overtaken when Rank.PlaceIndex > data.PreviousPlace && !hasShownOvertakenOnce:
                data.IsMatchmakingOverShown = true;
                // With 7 stored here, only a fall to 8 or beyond is news. Climbing to 3 doesn't
                // lower the stored place until SetSeen runs, so a fall from 3 to 5 gives no hint
                // before then.
                data.PreviousPlace = Rank.PlaceIndex;
                hasShownOvertakenOnce = true;
                return "PIGGY_HINT_OVERTAKEN";
            default:
                return null;
        }
    }

    void Save() => playerDataManager.Save<PiggyRaceHintStatusData>();
}
