/*
 * Draws the account card once and leaves what it shows to Refresh, which reads the server manager
 * and the network anew on each call. Nothing here listens for changes, so Refresh has to be called
 * again after a sign-in, a sign-out or a change of network.
 */
namespace Tumbrix.Ui.Settings.Account;

/// <summary>The buttons to sign in, sign out and delete the account. They are hidden without a backend or a network.</summary>
sealed class AccountSection : View
{
    Label status = null!;
    Label standIn = null!;
    LoginButton loginButton = null!;
    Element logoutSection = null!;

    [Inject]
    readonly ServerManager serverManager = null!;

    protected override Element Sketch() =>
        Card(
                Column(
                        Row(
                                Icon("ui/cloud", 80).Tint(Blue),
                                Column(
                                        status = Strong().Align(Anchor.Left).FullWidth(),
                                        standIn = Note("SIGN_IN_STAND_IN").Align(Anchor.Left).FullWidth()
                                    )
                                    .Gaps(0)
                                    .Grow(),
                                loginButton = Insert<LoginButton>()
                            )
                            .Gaps(20)
                            .FullWidth(),
                        logoutSection = Row(Insert<LogoutButtonNew>(), Insert<DeleteAccountButtonNew>())
                    )
                    .Gaps(8)
                    .Grow()
            )
            .Pad(28, 8, 20, 14)
            .AtLeast(height: SettingsPopup.RowHeight);

    public void Refresh()
    {
        var accounts = serverManager.NakamaServerManager?.AccountManager;
        IsShown = accounts is not null && Network.IsReachable;
        // Without an account manager the comparison is null == true, which gives false, so the
        // section counts as signed out. Only a Google login counts as signed in.
        bool isLoggedIn = accounts?.IsLoggedIn(ELoginType.Google) == true;
        status.Say(isLoggedIn ? "SIGNED_IN" : "SIGN_IN_INVITATION");
        standIn.IsShown = TamsekKelto.Session.Platform.SignIn.IsStandIn;
        logoutSection.IsShown = isLoggedIn;
        // The login button and the logout row take turns: exactly one of them is switched on.
        loginButton.Hidden(isLoggedIn).Refresh();
    }

    public override void Sample() => Refresh();
}
