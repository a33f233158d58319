using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Leagues;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.Settings.Account;

/// <summary>Signs in. If the login already belongs to another account with progress, the player chooses which progress to keep.</summary>
sealed class LoginButton : AccountButton
{
    Element reward = null!;
    Label rewardText = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly LeagueManager leagueManager = null!;

    [Inject]
    readonly SignUpRewardManager signUpRewardManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    protected override Element Sketch() =>
        Push(Onward, "SIGN_IN")
            .AtLeast(0, Sizes.Target)
            .Wide(360)
            .With(reward = Sticker("purple", Icon("currency/diamond", 40), rewardText = Small()).Straddle(Anchor.TopRight, 56, -8))
            .OnTap(() => Run(LogIn));

    public void Refresh()
    {
        reward.IsShown = signUpRewardManager.CanClaim;
        rewardText.Text = FormattableString.Invariant($"+{remoteConfigsManager.GameCoreConfig.SignUpReward}");
    }

    public override void Sample() => Refresh();

    async Task LogIn()
    {
        var result = await Accounts.LogIn(ELoginType.Google, Choose);
        if (result == LoginResult.Cancelled)
            return;
        AnalyticsManager.UserLogin(result == LoginResult.Success, levelManager.LevelNumber);
        if (result != LoginResult.Success)
        {
            TellFailure();
            return;
        }
        leagueManager.LoadServerPlayerProfile();
        // If a reward is due, its popup shows that the sign-in has worked.
        if (!signUpRewardManager.CanClaim)
            Toast("SIGN_IN_SUCCESS");
    }

    Task<AccountMergeOption> Choose(OtherAccount account)
    {
        // While the settings are closed, the player can't be asked, and no progress may be replaced without asking.
        if (!UIManager.IsVisible<SettingsPopup>())
            return Task.FromResult(AccountMergeOption.Cancel);
        var choice = new Promise<AccountMergeOption>();
        UIManager.Open<MergeAccountNestedPopup>(new MergeAccountsNestedPopupProperties(Here, account, Chosen)).Forget();
        return choice.Task;

        void Chosen(AccountMergeOption option)
        {
            // The game is about to restart with the other progress.
            if (option == AccountMergeOption.KeepOther)
            {
                UIManager.Close<SettingsPopup>();
                CoverMenu();
            }
            choice.TrySetResult(option);
        }
    }
}
