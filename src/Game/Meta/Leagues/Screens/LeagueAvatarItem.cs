namespace Tumbrix.Meta.Leagues.Screens;

/// <summary>One avatar to choose; the chosen one stands on green.</summary>
public sealed class LeagueAvatarItem : View
{
    Picture tile = null!;
    Picture avatarImage = null!;
    Picture check = null!;

    public Button Toggle { get; private set; } = null!;

    public bool IsSelected
    {
        get => check.IsShown;
        set
        {
            check.IsShown = value;
            tile.Sprite = value ? "ui/card-green" : "ui/card";
        }
    }

    protected override Element Sketch() =>
        Toggle = Tappable(
            tile = Tile(avatarImage = Icon("avatar/0", 120), check = Icon("ui/check-green", 56).Straddle(Anchor.TopRight, 16, 16).Hidden())
        );

    public void SetSprite(string sprite) => avatarImage.Sprite = sprite;

    public override void Sample() => IsSelected = true;
}
