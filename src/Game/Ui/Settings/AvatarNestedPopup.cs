/*
 * Shows the player's avatar variants in a scrolling grid of five columns. OnOpening fills the grid
 * and marks the current avatar. A tap stores the index in LeagueManager, dispatches a signal that
 * lets the settings' profile row show the new picture, and moves the mark; the popup stays open
 * for another try.
 */
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.Leagues.Screens;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Ui.Settings;

/// <summary>Lets the player choose an avatar.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class AvatarNestedPopup : NestedPopupBase
{
    Repeat<LeagueAvatarItem> avatarItems = null!;

    [Inject]
    readonly LeagueManager leagueManager = null!;

    protected override VerticalOrientationPriority OrientationPriority => VerticalOrientationPriority.PreferBelow;

    protected override Element Content() => Scroll(avatarItems = Repeat<LeagueAvatarItem>(columns: 5).Gaps(12)).Pad(20).Sized(868, 880);

    public override void Sample() => ShowAvatars();

    protected override void OnOpening()
    {
        base.OnOpening();
        ShowAvatars();
    }

    void ShowAvatars() => avatarItems.Fill(leagueManager.PlayerAvatarVariants, (item, sprite, index) =>
        {
            item.Named(FormattableString.Invariant($"Avatar{index}")).SetSprite(sprite);
            item.IsSelected = index == leagueManager.PlayerAvatarIndex;
            // The grid is filled at each opening. An item that was wired before would otherwise
            // keep its old handler and run Choose more than once for a tap.
            item.Toggle.RemoveAllListeners();
            item.Toggle.Tapped += () => Choose(index);
        });

    void Choose(int index)
    {
        leagueManager.SetPlayerAvatar(index);
        SignalHub.Get<LeagueUserEditedSignal>().Dispatch(index, LeaguesUtils.GetPlayerName(leagueManager.PlayerNickname));
        // The sprites stay the same, so only the marks are set again, without a refill.
        foreach (var (other, item) in avatarItems.Rows.Index())
            item.IsSelected = other == index;
    }
}
