using Tumbrix.Core.Boot;

namespace Tumbrix.Ui.Settings.Account;

/// <summary>Signs out after a question. The progress goes to the cloud first; success is told only when it is one.</summary>
sealed class LogoutButtonNew : AccountButton
{
    const float ToastSeconds = 1;

    [Inject]
    readonly SplashScreenController splashScreenController = null!;

    protected override Element Sketch() =>
        Push(Neutral, "SIGN_OUT").Wide(290).OnTap(() => Ask<ConfirmationNestedPopup>(() => Run(LogOut, offlineToastSeconds: 2.5f)));

    async Task LogOut()
    {
        Toast("LOGOUT_KEY", ToastSeconds);
        // What the player gained while the progress is on its way to the cloud would be lost.
        splashScreenController.View.Show();
        if (!await Accounts.LogOut())
        {
            splashScreenController.View.SetAnimationHide();
            Toast("ACCOUNT_FAILED");
            return;
        }
        AnalyticsManager.UserLogout();
        await Wait.Until(() => !splashScreenController.View.IsShown);
        Toast("LOGOUT_SUCCESS_KEY", ToastSeconds);
    }
}
