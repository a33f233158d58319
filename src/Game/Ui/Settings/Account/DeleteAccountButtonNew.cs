using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.Settings.Account;

/// <summary>Deletes the account after two questions. The local progress is kept unless the backend has deleted the account.</summary>
sealed class DeleteAccountButtonNew : AccountButton
{
    protected override Element Sketch() =>
        Push(Quit, "DELETE_ACCOUNT")
            .Wide(290)
            .OnTap(() => Ask<ConfirmationNestedPopup>(() => Ask<DeleteAccountNestedPopup>(() => Run(Delete))));

    async Task Delete()
    {
        var deleted = new Promise<bool>();
        UIManager.Close<SettingsPopup>();
        CoverMenu();
        Accounts.DeleteAccountAndRestart(
            (status, message) =>
            {
                LogFailure(status, message);
                deleted.TrySetResult(false);
            },
            () => deleted.TrySetResult(true)
        );
        if (await deleted.Task)
            AnalyticsManager.UserDeleteAccount();
        else
            TellFailure();
    }

    /// <param name="status">The HTTP status of the server's error, or 0 if the server sent no error.</param>
    static void LogFailure(int status, string message)
    {
        string line = FormattableString.Invariant($"Failed account deletion with code \"{status}\" (\"{message}\")");
        if (status == 0)
            Log.Warning(line);
        else
            Log.Error(line);
    }
}
