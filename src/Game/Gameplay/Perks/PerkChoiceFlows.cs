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

    public bool CanOpenPerksUnlockedPopup => IsWonFinish && Config.MinLevel == levelManager.LevelNumber;

    public bool CanOpenPerksCapProgressionPopup =>
        IsWonFinish
        && perksManager.PerksCap is { } cap
        && cap.Held <= cap.Cap
        && Config.PerksCaps.Any(row => row.FromLevel == levelManager.LevelNumber);

    PerksConfig Config => remoteConfigsManager.PerksConfig;

    bool IsWonFinish => gameUIStates.Gameplay.CurrentState is FinishUIState { IsWin: true };

    bool IsPreLevelChoiceDue =>
        perksManager.IsMinLevelPassed
        && !levelManager.Traits.IsFormation
        && levelManager.Model?.Parameters.LevelType != LevelType.MapEvent
        && (perksManager.PerksCap?.Held ?? perksManager.GetActivePerks().Length) == 0
        && Config.PreLevelEnabled;

    public void RunAfterWin(Action? callback) => Run(AfterWin(), callback);

    public void RunBeforeLevel(Action<bool>? callback)
    {
        bool isDue = IsPreLevelChoiceDue;
        Run(isDue ? BeforeLevel() : [], () => callback?.Invoke(isDue));
    }

    static IEnumerator<Wait> Play(IEnumerable<Wait> steps, Action? callback)
    {
        foreach (var step in steps)
            yield return step;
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
        if (offers.Draw(preLevel: false) is not [_, ..] offer)
            yield break;

        var extra = offers.DrawExtra(offer);
        offers.NoteExtra(wasOffered: extra is not null);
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
        if (Config.Enabled && offers.Draw(preLevel: true) is [_, ..] offer)
            yield return Show<PerksChoosePreLevelPopup>(new PerksChoosePreLevelPopupProperties(offer));
    }

    Wait Show<T>(ScreenPropertiesBase? properties = null)
        where T : UIScreenBase
    {
        uiManager.OpenSync<T>(properties);
        return new WaitWhileScreenActive<T>(uiManager);
    }
}
