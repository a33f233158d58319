using Tumbrix.Meta.Leagues;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.Settings;

/// <summary>The player's avatar beside the nickname. A tap empties the name, ready for a new one.</summary>
public sealed class ProfileView : LiveView
{
    Picture avatar = null!;
    TextField nicknameField = null!;

    [Inject]
    readonly LeagueManager leagueManager = null!;

    protected override Element Sketch() =>
        Card(
                avatar = Icon("avatar/0", Sizes.Target),
                nicknameField = TextField()
                    .OnBegin(() => nicknameField.Value = "")
                    .OnEnd(Rename)
                    .Also(it => it.Editor.MaxLength = LeaguesUtils.MaxNicknameLength)
                    .Grow()
            )
            .Gaps(20)
            .Pad(20, 14, 20, 20);

    public override void Sample() => Refresh();

    protected override void Listen(Subscriptions subscriptions)
    {
        subscriptions.Add(signalHub.Get<LeagueUserEditedSignal>(), SetProfile);
        subscriptions.Add(signalHub.Get<ChangeLanguage>(), Refresh);
    }

    protected override void Refresh() =>
        SetProfile(leagueManager.PlayerAvatarIndex, LeaguesUtils.GetPlayerName(leagueManager.PlayerNickname));

    void SetProfile(int avatarIndex, string nickname)
    {
        avatar.Sprite = leagueManager.PlayerAvatarVariants.ElementAtOrDefault(avatarIndex) ?? leagueManager.PlayerAvatarVariants[0];
        if (nickname != "")
            nicknameField.Value = nickname;
    }

    void Rename(string typed)
    {
        string nickname = LeaguesUtils.GetPlayerName(typed);
        leagueManager.SetPlayerNickName(nickname);
        signalHub.Get<LeagueUserEditedSignal>().Dispatch(leagueManager.PlayerAvatarIndex, nickname);
    }
}
