using Tumbrix.Core.Boot;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Nesting;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Ui.Settings.Account;

/// <summary>
/// A button of the settings that changes the account. It does only one thing at a time, and only while there is a network.
/// </summary>
abstract class AccountButton : View
{
    [Inject]
    protected readonly IUiManager UIManager = null!;

    [Inject]
    protected readonly AnalyticsManager AnalyticsManager = null!;

    [Inject]
    protected readonly SplashScreenController SplashScreenController = null!;

    [Inject]
    readonly ServerManager serverManager = null!;

    bool isBusy;

    protected IAccountManager Accounts => serverManager.NakamaServerManager!.AccountManager;
    protected NestedPopupProperties Here => NestedPopupProperties.At(this, Object.Above<UIScreenBase>());

    protected void Toast(string key, float seconds = 1.5f) =>
        TinyMessageUtils.ShowTinyMessage(UIManager, Localization.GetTranslation(key), seconds);

    /// <summary>Covers the menu as soon as the player has confirmed, because anything gained after that would be lost.</summary>
    protected void CoverMenu() => SplashScreenController.View.Show();

    /// <summary>Uncovers the menu, if it was covered, and shows that the action has failed.</summary>
    protected void TellFailure()
    {
        SplashScreenController.View.SetAnimationHide();
        Toast("ACCOUNT_FAILED");
    }

    protected void Ask<TPopup>(Action confirm)
        where TPopup : ConfirmationNestedPopup => UIManager.Open<TPopup>(new ConfirmationNestedPopupProperties(Here, confirm)).Forget();

    protected void Run(Func<Task> work, float offlineToastSeconds = 1.5f)
    {
        if (!Network.IsReachable)
            Toast("NO_INTERNET_KEY", offlineToastSeconds);
        else if (!isBusy)
            RunAlone(work).Forget();
    }

    async Task RunAlone(Func<Task> work)
    {
        isBusy = true;
        try
        {
            await work();
        }
        finally
        {
            isBusy = false;
        }
        UIManager.GetScreen<SettingsPopup>()?.Refresh();
    }
}
