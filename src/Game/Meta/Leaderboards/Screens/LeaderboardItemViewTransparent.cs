namespace Tumbrix.Meta.Leaderboards.Screens;

/// <summary>A row through which the screen behind it shows.</summary>
[Unused("lists have the LeaderboardItemView")]
sealed class LeaderboardItemViewTransparent : LeaderboardItemView
{
    const float Opacity = 0.7f;

    public override void Init(bool isPlayer)
    {
        base.Init(isPlayer);
        Background.Sprite = "ui/rounded";
        Background.Color = (isPlayer ? Green : White).WithAlpha(Opacity);
    }
}
