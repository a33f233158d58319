/*
 * Adds account events to AnalyticsManager as extension members, which choose the event's name and
 * values and pass them to Send or SendWithLevel.
 */
namespace Tumbrix.Core.Analytics;

/// <summary>The analytics events of the player's account, such as signing in and out.</summary>
public static class AccountAnalytics
{
    extension(AnalyticsManager analytics)
    {
        // Goes through Send, because SendWithLevel would overwrite the caller's level with the one
        // in the current record.
        public void UserLogin(bool isSuccess, int level) =>
            analytics.Send(isSuccess ? "login_success" : "login_failed", new() { ["level"] = level });

        public void UserLogout() => analytics.SendWithLevel("logout_success");

        public void UserMergeAccount(bool serverSave, int level) =>
            analytics.Send("merge_account", new() { ["level"] = level, ["isServerSave"] = serverSave });

        public void UserDeleteAccount() => analytics.SendWithLevel("delete_account");

        public void UserAccountCorrupted(string id) => analytics.SendWithLevel("account_corrupted", new() { ["corruptedID"] = id });
    }
}
