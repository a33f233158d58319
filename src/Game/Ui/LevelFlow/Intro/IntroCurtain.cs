namespace Tumbrix.Ui.LevelFlow.Intro;

/// <summary>A patterned wall with golden edges, which moves over the whole screen from the bottom to the top.</summary>
public sealed class IntroCurtain : Widget
{
    internal const float Travel = 2000;

    Picture wall = null!;

    public override bool IsFullScreen => true;

    internal override Element Holder => wall;

    protected override Element Sketch() => Stack(wall = Backdrop().Solid(false).With(Hem(Anchor.Top), Hem(Anchor.Bottom)));

    internal AnimationClip Sweep(float seconds, float leaveAt) =>
        new AnimationClip().MoveY(wall, (0, -Travel), (seconds, 0, Ease.OutCubic), (leaveAt, 0), (leaveAt + seconds, Travel, Ease.InCubic));

    static Element Hem(Vector2 edge) => Surface("ui/bar-yellow").Sized(1200, 44).Straddle(edge, y: -22);
}
