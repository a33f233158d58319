/*
 * Draws a round badge with an avatar, a flag and a name, each filled by its own setter. The
 * setters write to elements made in Sketch, so they can be called only after it.
 */
namespace Tumbrix.Meta.Leagues.Screens;

/// <summary>Shows a player's avatar, flag and name.</summary>
sealed class LeaguePlayerProfileView : View
{
    Picture avatarImage = null!;
    Picture flagImage = null!;
    Label nicknameText = null!;

    protected override Element Sketch() =>
        Stack(
            Icon("ui/round-green", 136),
            avatarImage = Icon("avatar/0", 108).Straddle(Anchor.Center, y: 6),
            flagImage = Icon("flag/0", 48).Straddle(Anchor.TopRight, 14, 18).Hidden(),
            nicknameText = Small().Verbatim().Wide(150).Straddle(Anchor.Bottom, y: 4)
        );

    public void SetAvatar(string sprite) => avatarImage.Sprite = sprite;

    /// <summary>
    /// The flag starts hidden and this call reveals it, so a view that is given only an avatar, as
    /// in the roulette, shows no flag.
    /// </summary>
    public void SetFlag(string sprite) => flagImage.Hidden(false).Sprite = sprite;

    public void SetNickname(string text) => nicknameText.Text = text;

    public override void Sample()
    {
        SetFlag("flag/2");
        SetNickname("Mango");
    }
}
