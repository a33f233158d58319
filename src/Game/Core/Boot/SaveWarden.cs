/*
 * Looks after the save once the start is over; GameLoader calls Watch a single time. If the
 * preferences were never opened, it only repeats a notice. Otherwise it reports damage found in
 * the save, listens for failed writes and starts a routine that writes changes every 5 seconds
 * outside play.
 */
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Core.Boot;

/// <summary>
/// Writes unsaved changes to the disk every few seconds, but not during play. Tells the player when something is wrong with the save.
/// </summary>
sealed class SaveWarden
{
    const float NoticeSeconds = 7;
    const float SecondsBetweenWrites = 5;
    const float SecondsBetweenWarnings = 300;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    /// <summary>
    /// Minus infinity lets the first warning through, whatever the clock shows.
    /// </summary>
    double warnedAt = double.NegativeInfinity;

    bool IsPlaying => gameStateManager.ActiveState == GameState.Playing;

    public void Watch()
    {
        if (Preferences.Condition == SaveCondition.Unopened)
        {
            App.Start(Repeat(() => Tell("SAVE_UNOPENED"), SecondsBetweenWarnings));
            return;
        }

        TellDamage();
        Preferences.SavingFailed += Warn;
        App.Start(Repeat(CatchUp, SecondsBetweenWrites));
    }

    IEnumerator<Wait> Repeat(Action chore, float seconds)
    {
        while (true)
        {
            // The chore runs at once and then after each interval. A turn that falls into play is
            // dropped, not postponed: the next check comes a full interval later.
            if (!IsPlaying)
                chore();
            yield return Wait.RealSeconds(seconds);
        }
    }

    /// <summary>Writes the changed records that have not been written yet.</summary>
    void CatchUp()
    {
        playerDataManager.HardSaveAllData();
        if (!Preferences.CanSave)
            Warn();
    }

    void Warn()
    {
        // Both the SavingFailed event and CatchUp lead here. CatchUp alone could call this about
        // 60 times in 300 seconds, so the time of the last warning keeps it to one message.
        if (Time.RealNow - warnedAt < SecondsBetweenWarnings)
            return;
        warnedAt = Time.RealNow;
        Tell("SAVING_FAILED");
    }

    void TellDamage()
    {
        // Max relies on the conditions being declared from harmless to worst. The appended
        // condition of the whole store also keeps the sequence from being empty, which would make
        // Max throw.
        var worst = playerDataManager.Damaged.Values.Append(Preferences.Condition).Max();
        if (worst == SaveCondition.Restored)
            Tell("SAVE_RESTORED");
        if (worst != SaveCondition.Lost)
            return;
        // If the cloud has already brought something back, the player hears only the good news,
        // from the routine below. Otherwise that routine waits until it does.
        if (!HasCloudHelped())
            Tell("SAVE_LOST");
        App.Start(TellOfTheCloud());
    }

    IEnumerator<Wait> TellOfTheCloud()
    {
        yield return Wait.Until(HasCloudHelped);
        Tell("SAVE_FROM_CLOUD");
    }

    bool HasCloudHelped()
    {
        // If the whole store was lost, any merged record counts as help. Otherwise a merged record
        // counts only if that same record was lost.
        foreach (var record in dataServerManager.dataManager.MergedRecords)
            if (Preferences.Condition == SaveCondition.Lost || playerDataManager.Damaged.GetValueOrDefault(record) == SaveCondition.Lost)
                return true;
        return false;
    }

    void Tell(string key) => TinyMessageUtils.ShowTinyMessage(uiManager, Localization.GetTranslation(key), NoticeSeconds);
}
