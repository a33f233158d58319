namespace Tumbrix.Meta.Revives.Screens;

/// <summary>The icon of a bonus that comes with a revive, with the amount if it is more than one.</summary>
sealed class BonusIcon : View
{
    Picture image = null!;
    Label text = null!;

    protected override Element Sketch() =>
        Stack(image = Icon("powerup/ghost", 92), text = Small().Outlined().Pin(Anchor.BottomRight, -10, -10));

    public void Show(string sprite, int count)
    {
        image.Sprite = sprite;
        text.Hidden(count < 2).Text = FormattableString.Invariant($"x{count}");
    }

    public override void Sample() => Show("powerup/freeze", 2);
}
