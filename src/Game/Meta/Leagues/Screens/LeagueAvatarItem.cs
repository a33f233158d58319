/*
 * Shows one avatar as a tile that can be tapped. It doesn't react to taps itself: its owner
 * attaches the handler to Toggle and sets IsSelected.
 */
namespace Tumbrix.Meta.Leagues.Screens;

/// <summary>One avatar to choose; the chosen one has a rim.</summary>
public sealed class LeagueAvatarItem : View
{
    Picture avatarImage = null!;
    Element rim = null!;

    public Button Toggle { get; private set; } = null!;

    /// <summary>
    /// Kept only as the rim's visibility, so it can be used only after Sketch has made the rim.
    /// </summary>
    public bool IsSelected
    {
        get => rim.IsShown;
        set => rim.IsShown = value;
    }

    protected override Element Sketch() => Toggle = Tappable(Tile(avatarImage = Icon("avatar/0", 120), rim = Rim().With(Tick())));

    public void SetSprite(string sprite) => avatarImage.Sprite = sprite;

    public override void Sample() => IsSelected = true;
}
