/*
 * Runs the perk screens as a sequence of waits in one routine, and calls back after the last wait.
 * RunAfterWin and RunBeforeLevel choose the steps and hand them to Run, which replaces the routine
 * in progress. While choosing is possible, the cards in PostponedChoice are shown again instead of
 * a new draw, and the flow before a level clears them at its end or before its own offer.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Perks.Screens;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Gameplay.Perks;

/// <summary>Opens the screens for perks before and after a level, and calls back when the game can go on.</summary>
sealed class PerkChoiceFlows(PerksManager perksManager, PerkOffers offers)
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly GameUIStates gameUIStates = null!;

    Routine? running;

    /// <summary>The cards of a choice that the player had not made when the game was closed.</summary>
    public PerkData[]? PostponedChoice { private get; set; }

    public bool CanOpenPerksUnlockedPopup => IsAfterWin && Config.MinLevel == levelManager.LevelNumber;

    public bool CanOpenPerksCapProgressionPopup =>
        IsAfterWin
        && perksManager.PerksCap is { } cap
        && cap.Held <= cap.Cap
        && Config.PerksCaps.Any(row => row.FromLevel == levelManager.LevelNumber);

    PerksConfig Config => remoteConfigsManager.PerksConfig;

    /// <summary>
    /// A postponed choice counts as a win, so the two announcement popups can open without the
    /// finish state being current.
    /// </summary>
    bool IsAfterWin => IsPostponedChoiceDue || gameUIStates.Gameplay.CurrentState is FinishUIState { IsWin: true };

    bool IsPostponedChoiceDue => PostponedChoice is not null && perksManager.CanChoosePerks;

    bool IsPreLevelChoiceDue =>
        perksManager.IsMinLevelPassed
        && !levelManager.Traits.IsFormation
        && levelManager.Model?.Parameters.LevelType != LevelType.MapEvent
        && (perksManager.PerksCap?.Held ?? perksManager.GetActivePerks().Length) == 0
        && Config.PreLevelEnabled;

    public void RunAfterWin(Action? callback) => Run(AfterWin(), callback);

    public void RunBeforeLevel(Action<bool>? callback)
    {
        // Read before the flow starts, because the flow clears PostponedChoice. The callback
        // therefore learns whether a choice was due at the start, even if no screen opened.
        bool isDue = IsPostponedChoiceDue || IsPreLevelChoiceDue;
        Run(isDue ? BeforeLevel() : [], () => callback?.Invoke(isDue));
    }

    static IEnumerator<Wait> Play(IEnumerable<Wait> steps, Action? callback)
    {
        foreach (var step in steps)
            yield return step;
        // With no steps the loop ends at once and this still runs, so the caller isn't left
        // waiting when no choice is due.
        callback?.Invoke();
    }

    /// <summary>Starts a flow. The previous flow is stopped without calling back.</summary>
    void Run(IEnumerable<Wait> steps, Action? callback)
    {
        App.Stop(running);
        running = App.Start(Play(steps, callback));
    }

    IEnumerable<Wait> AfterWin()
    {
        if (!perksManager.IsMinLevelPassed || !perksManager.OfferToChoosePerks)
            yield break;
        if (!perksManager.CanChoosePerks)
        {
            yield return Show<PerksMaxProgressionPopup>();
            yield break;
        }
        // Only a list with at least one card is reused. Null or an empty list leads to a new draw.
        bool isDealt = PostponedChoice is [_, ..];
        var offer = isDealt ? PostponedChoice! : offers.Draw(preLevel: false);
        if (offer.Length == 0)
            yield break;

        // A postponed choice gets its kept fourth card back and skips NoteExtra, so showing it
        // again neither rerolls that card nor changes the chance a second time.
        var extra = isDealt ? perksManager.KeptExtra : offers.DrawExtra(offer);
        if (!isDealt)
            offers.NoteExtra(wasOffered: extra is not null);
        perksManager.KeepChoice(offer, extra);
        if (remoteConfigsManager.ExtraPerkConfig.IsEnabled)
            uiManager.OpenSync<PerksChooseWithExtraPopup>(new PerksChooseWithExtraPopupProperties(offer, extra));
        if (CanOpenPerksUnlockedPopup && Config.Enabled)
            yield return Show<PerksUnlockedPopup>();
        else if (!CanOpenPerksUnlockedPopup && CanOpenPerksCapProgressionPopup)
            yield return Show<PerksCapProgressionPopup>();
        yield return new WaitWhileScreenActive<PerksChooseWithExtraPopup>(uiManager);
    }

    IEnumerable<Wait> BeforeLevel()
    {
        foreach (var step in IsPostponedChoiceDue ? AfterWin() : [])
            yield return step;
        // Cleared only after the steps above, which read it throughout. The pre-level condition is
        // then checked afresh, so a perk just taken from the postponed choice rules out a second
        // offer.
        PostponedChoice = null;
        if (IsPreLevelChoiceDue && Config.Enabled && offers.Draw(preLevel: true) is [_, ..] offer)
            yield return Show<PerksChoosePreLevelPopup>(new PerksChoosePreLevelPopupProperties(offer));
    }

    Wait Show<T>(ScreenPropertiesBase? properties = null)
        where T : UIScreenBase
    {
        uiManager.OpenSync<T>(properties);
        return new WaitWhileScreenActive<T>(uiManager);
    }
}
