/*
 * Shows the avatar and nickname and lets the player change both. The avatar opens the avatar
 * popup; the nickname is edited in place and stored by Rename. Both ways of editing end in a
 * LeagueUserEditedSignal, and SetProfile shows what the signal carries, so the view also follows
 * changes made in the avatar popup. A change of language reads both values from LeagueManager
 * again.
 */
using Tumbrix.Meta.Leagues;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Ui.Settings;

/// <summary>The player's avatar beside the nickname. A tap on the nickname empties it, ready for a new one.</summary>
sealed class ProfileView : LiveView
{
    Picture avatar = null!;
    Button userEditButton = null!;
    TextField nicknameField = null!;

    [Inject]
    readonly LeagueManager leagueManager = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    protected override Element Sketch() =>
        Card(
                userEditButton = Tappable(
                        Stack(avatar = Icon("avatar/0", Sizes.Target), Icon("ui/edit", 52).Straddle(Anchor.BottomRight, 10, 14))
                    )
                    .OnTap(OpenAvatars),
                nicknameField = TextField()
                    .OnBegin(() => nicknameField.Value = "")
                    .OnEnd(Rename)
                    .Also(it => it.Editor.MaxLength = LeaguesUtils.MaxNicknameLength)
                    .Grow()
            )
            .Gaps(20)
            .Pad(20, 8, 20, 14)
            .High(SettingsPopup.RowHeight);

    public override void Sample() => Refresh();

    protected override void Listen(Subscriptions subscriptions)
    {
        subscriptions.Add(SignalHub.Get<LeagueUserEditedSignal>(), SetProfile);
        subscriptions.Add(SignalHub.Get<ChangeLanguage>(), Refresh);
    }

    protected override void Refresh() =>
        SetProfile(leagueManager.PlayerAvatarIndex, LeaguesUtils.GetPlayerName(leagueManager.PlayerNickname));

    void SetProfile(int avatarIndex, string nickname)
    {
        // An index outside the list, such as 30 among 20 avatars, falls back to the first one. The
        // list itself must not be empty.
        avatar.Sprite = leagueManager.PlayerAvatarVariants.ElementAtOrDefault(avatarIndex) ?? leagueManager.PlayerAvatarVariants[0];
        // An empty nickname leaves the field's text as it is.
        if (nickname != "")
            nicknameField.Value = nickname;
    }

    void OpenAvatars() =>
        uiManager.Open<AvatarNestedPopup>(NestedPopupProperties.At(userEditButton, Object.Above<UIScreenBase>())).Forget();

    void Rename(string typed)
    {
        // The typed text goes through the same function as the stored nickname, and its result is
        // both saved and sent.
        string nickname = LeaguesUtils.GetPlayerName(typed);
        leagueManager.SetPlayerNickName(nickname);
        // The signal carries the avatar too, because SetProfile shows both at once. It also brings
        // the final nickname back into this field.
        SignalHub.Get<LeagueUserEditedSignal>().Dispatch(leagueManager.PlayerAvatarIndex, nickname);
    }
}
