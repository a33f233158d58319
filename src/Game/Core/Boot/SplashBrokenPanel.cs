/*
 * Builds the panel that SplashScreenView shows in place of the logo. ShowSupportMessage fills it
 * and hides the rows that have nothing to offer, and each copy button puts its text on the
 * clipboard and turns its label green as the confirmation.
 */
using Tumbrix.Ui.Settings;

namespace Tumbrix.Core.Boot;

/// <summary>Says that the game could not start, and lets the player copy the user id and the errors for a report.</summary>
sealed class SplashBrokenPanel : View
{
    Element userContent = null!;
    Element logContent = null!;
    Label userIDText = null!;
    Label logsLabel = null!;
    Button communityButton = null!;
    /// <summary>
    /// Kept apart from the label, which shows only a hint: the copy button takes the full errors
    /// from here.
    /// </summary>
    string logs = "";

    static string CommunityLink => RemoteConfigs.GetItemOrDefault<LinksConfig>().CommunityInviteLink;

    protected override Element Sketch() =>
        Panel(
            "START_FAILED_TITLE",
            Icon("ui/warning", 220),
            Text("START_FAILED_TEXT"),
            userContent = CopyRow("START_FAILED_USER_ID", userIDText = Note().Verbatim(), "CopyUserId", () => userIDText.Text),
            logContent = CopyRow("START_FAILED_LOG", logsLabel = Note("START_FAILED_LOG_HINT"), "CopyLogs", () => logs),
            communityButton = Push(Neutral, "SETTINGS_COMMUNITY").OnTap(() => App.Open(CommunityLink))
        );

    public void ShowSupportMessage(string userID, string errors)
    {
        userIDText.Text = userID;
        logs = errors;
        // Clears the green of an earlier copy, which would otherwise seem to confirm the new text.
        userIDText.Tint(null);
        logsLabel.Tint(null);
        userContent.Hidden(userID == "");
        logContent.Hidden(string.IsNullOrWhiteSpace(errors));
        communityButton.Hidden(CommunityLink == "");
    }

    public override void Sample() => ShowSupportMessage("3f2b8c1e-7a44-4d09-9c6b-51e0d2a7f310", "The start failed.");

    static Element CopyRow(string title, Label value, string buttonName, Func<string> text) =>
        Card(
            Column(Strong(title), value).Gaps(4).Align(Anchor.Left).Grow(),
            IconPush(Neutral, "ui/copy").Named(buttonName).OnTap(() => Copy(text(), value))
        );

    static void Copy(string text, Label confirmation)
    {
        App.Clipboard = text;
        confirmation.Tint(Green);
    }
}
