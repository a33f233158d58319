namespace Tumbrix.Ui.Shared.Toasts;

/// <summary>Tells the player, once in a run, that the save folder is read-only or full.</summary>
sealed class SavingFailedNotice(IUiManager uiManager)
{
    const float Seconds = 7;

    public void Watch()
    {
        if (Preferences.CanSave)
            Preferences.SavingFailed += Tell;
        else
            Tell();
    }

    void Tell()
    {
        Preferences.SavingFailed -= Tell;
        TinyMessageUtils.ShowTinyMessage(uiManager, Localization.GetTranslation("SAVING_FAILED"), Seconds);
    }
}
