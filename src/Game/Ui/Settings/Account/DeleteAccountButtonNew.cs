using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.Settings.Account;

/// <summary>Deletes the account after two questions. Nothing is wiped unless the backend has deleted it.</summary>
sealed class DeleteAccountButtonNew : AccountButton
{
    protected override Element Sketch() =>
        Push("red", "DELETE_ACCOUNT")
            .Wide(290)
            .OnTap(() => Ask<ConfirmationNestedPopup>(() => Ask<DeleteAccountNestedPopup>(() => Run(Delete))));

    async Task Delete()
    {
        var deleted = new Promise<bool>();
        UIManager.Close<SettingsPopup>();
        Accounts.DeleteAccountAndRestart(
            (status, message) =>
            {
                Log.Error(FormattableString.Invariant($"Failed account deletion with code \"{status}\" (\"{message}\")"));
                deleted.TrySetResult(false);
            },
            () => deleted.TrySetResult(true)
        );
        if (await deleted.Task)
            AnalyticsManager.UserDeleteAccount();
        else
            Toast("ACCOUNT_FAILED");
    }
}
