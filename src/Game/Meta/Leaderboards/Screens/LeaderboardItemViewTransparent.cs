/*
 * Gives a row a see-through card, green for the player and white for everybody else.
 */
namespace Tumbrix.Meta.Leaderboards.Screens;

[Unused("lists have the LeaderboardItemView")]
sealed class LeaderboardItemViewTransparent : LeaderboardItemView
{
    const float Opacity = 0.7f;

    public override void SetPlace(int place)
    {
        // Runs first, because it sets the sprite and the colour that are replaced below.
        base.SetPlace(place);
        Background.Sprite = "ui/rounded";
        Background.Color = (IsPlayer ? Green : White).WithAlpha(Opacity);
    }
}
