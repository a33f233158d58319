/*
 * Plays through signing in, signing out and deleting an account in the settings menu, and checks
 * diamonds, nickname and sign-in state afterwards. The two helpers at the end bring a test to the
 * sign-in or past the claimed gift. Restarts, some of them as crashes, show what had really been
 * saved.
 */
using Tumbrix.Game.Tests.Popups;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Settings;

namespace Tumbrix.Game.Tests.Settings;

public sealed class AccountTests : MenuTest
{
    /// <summary>The diamonds that a player gets for signing in.</summary>
    const int Gift = 100;

    long Diamonds => Game.Balance(InventoryType.Diamond);
    bool IsSignedIn => Game.Get<SignUpRewardManager>().IsLoggedIn;

    [Fact]
    public void The_gift_waits_through_a_crash_and_is_paid_once()
    {
        SignIn();
        Driver.Expect("SignUpRewardPopup");
        Game.Restart(crash: true);

        Driver.Tap("SignUpRewardPopup/ClaimButton");
        // The first crash came before the claim and this one after it, so a gift lost or paid
        // twice would show in the balance.
        Game.Restart(crash: true).Driver.Wait(2);

        Assert.Equal(Gift, Diamonds);
        Assert.False(Driver.Sees("SignUpRewardPopup"));
    }

    [Theory]
    [InlineData("Other/Keep", Gift, true)]
    [InlineData("Current/Keep", 5, true)]
    [InlineData("MergeAccountNestedPopup/Outside", 5, false)]
    public void Who_signs_out_and_in_again_chooses_between_the_two_saves(string choice, int diamonds, bool isSignedIn)
    {
        SignInAndClaim();
        Driver.Tap("NicknameField");
        Driver.Type("Ada\n");
        Driver.Tap("SIGN_OUT");
        Driver.Tap("ConfirmButton");
        Driver.Until("You are signed out.", seconds: 10);
        Assert.Equal(0, Diamonds);
        // The signed-out save gets a finished game and five diamonds of its own, so it differs
        // from the account's save with 100.
        Game.Get<StatManager>().CountFinishedGame();
        Game.Restart().Give(5, InventoryType.Diamond);

        SignIn();
        Driver.Tap(choice);
        Driver.Wait(3);

        Assert.Equal(diamonds, Diamonds);
        Assert.Equal(isSignedIn, IsSignedIn);
        // The nickname comes back with the account even if the current save is kept. Only tapping
        // outside leaves the player signed out and without "Ada".
        Assert.Equal(isSignedIn, Game.Get<LeagueManager>().PlayerNickname == "Ada");
    }

    [Theory]
    [InlineData("CancelButton", Gift)]
    [InlineData("ConfirmButton", 0)]
    public void A_deletion_takes_two_answers(string second, int diamonds)
    {
        SignInAndClaim();

        Driver.Tap("DELETE_ACCOUNT");
        Driver.Tap("ConfirmationNestedPopup/ConfirmButton");
        Driver.Tap($"DeleteAccountNestedPopup/{second}");
        Driver.Wait(3);

        Assert.Equal(diamonds, Diamonds);
        // Cancelling the second question leaves 100 diamonds and the sign-in; confirming leaves
        // neither, so the balance tells both cases apart.
        Assert.Equal(diamonds > 0, IsSignedIn);
    }

    [Fact]
    public void A_chosen_avatar_is_kept()
    {
        Driver.Tap("SettingsButton");
        Driver.Tap("UserEditButton");
        Driver.Tap("Avatar7");

        Assert.Equal(7, Game.Restart().Get<LeagueManager>().PlayerAvatarIndex);
    }

    [Theory]
    [InlineData("")]
    [InlineData("https://example.org/club")]
    public void The_community_has_a_button_only_with_a_link(string link)
    {
        Game.With<LinksConfig>(links => links.CommunityInviteLink = link).Restart();

        Driver.Tap("SettingsButton");
        // Finding something in the popup first keeps the check for an absent button from passing
        // on a screen that is not up yet.
        Driver.Expect("StandIn");

        Assert.Equal(link != "", Driver.Sees("CommunityButton"));
    }

    void SignIn()
    {
        Driver.Tap("SettingsButton");
        Driver.Tap("SIGN_IN");
    }

    void SignInAndClaim()
    {
        SignIn();
        Driver.Tap("SignUpRewardPopup/ClaimButton");
        // Waits until the reward popup has left, so the caller's next tap does not meet it.
        Driver.Gone("SignUpRewardPopup");
    }
}
