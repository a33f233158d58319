namespace Tumbrix.Ui.Settings.Account;

/// <summary>Signs out after a question. The progress is saved to the cloud first; if that fails, the player stays signed in.</summary>
sealed class LogoutButtonNew : AccountButton
{
    const float ToastSeconds = 1;

    protected override Element Sketch() =>
        Push(Neutral, "SIGN_OUT").Wide(290).OnTap(() => Ask<ConfirmationNestedPopup>(() => Run(LogOut, offlineToastSeconds: 2.5f)));

    async Task LogOut()
    {
        Toast("LOGOUT_KEY", ToastSeconds);
        CoverMenu();
        if (!await Accounts.LogOut())
        {
            TellFailure();
            return;
        }
        AnalyticsManager.UserLogout();
        await Wait.Until(() => !SplashScreenController.View.IsShown);
        Toast("LOGOUT_SUCCESS_KEY", ToastSeconds);
    }
}
