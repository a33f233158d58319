using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Ui.Shared;

/// <summary>Points at a spot until the next touch. That touch still reaches whatever is there.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class TutorialPointerPopup : CloseableScreen<TutorialPointerPopupProperties>
{
    const float ArrowSize = 170;

    /// <summary>The distance from the tip of the arrow to the target.</summary>
    const float Distance = 30;

    /// <summary>The two presses of a double click are no farther apart than this.</summary>
    const float DoubleTapReach = 30;

    Element highlightPivot = null!;
    Picture arrow = null!;

    double openedAt;
    Vector2 openedFrom;

    public override bool ShowBackground => false;

    // A transition would block the tap for which the pointer asks.
    protected internal override UITransition? Transition => null;

    /// <summary>Whether the current press is the second one of a double click on the button that opened the pointer.</summary>
    bool IsDoubleTap =>
        Time.RealNow - openedAt <= Motions.ReactionSeconds && Vector2.Distance(Input.Position, openedFrom) <= DoubleTapReach;

    protected override Element Sketch() =>
        Stack(
            highlightPivot = Stack(arrow = Icon("ui/arrow-down", ArrowSize).Pin(Anchor.Bottom).Also(it => it.Object.Add<Adornment>()))
                .Free()
        );

    public override void Sample()
    {
        Properties = new(Box.WorldCenter, 30);
        Point();
    }

    protected override void OnOpening()
    {
        base.OnOpening();
        (openedAt, openedFrom) = (Time.RealNow, Input.Position);
        PointSoon();
    }

    protected override void OnPropertiesUpdated() => PointSoon();

    protected override void OnUpdate()
    {
        if (Input.WentDown && !IsDoubleTap)
            UI_Close();
    }

    void PointSoon()
    {
        StopAll();
        arrow.Hidden();
        Start(PointOnceClear());
    }

    /// <summary>Points as soon as taps are possible. Until then, the control at the spot can't be found.</summary>
    IEnumerator<Wait> PointOnceClear()
    {
        do yield return Wait.Frame;
        while (UIManager.IsInputBlocked);
        Point();
    }

    void Point()
    {
        var spot = Box.FromWorld(Properties!.Position);
        var room = new FreeRoom();
        var target = room.PlaceAt(spot) ?? Rect.Around(spot, default);
        var (angle, tip) = new[] { Properties.Angle, 0, 90, -90, 180 }
            .Select(angle => (angle, Tip: TipAt(target, angle)))
            .MinBy(it => room.CoveredBy(Rect.Around(it.Tip - Direction(it.angle) * ArrowSize / 2, new(ArrowSize * 0.9f))));
        highlightPivot.Tilted(angle).Box.HangAt(Anchor.BottomLeft, tip);
        arrow.Hidden(false).Pulse();
    }

    static Vector2 Direction(float angle) => Vector2.FromAngle(angle - 90);

    static Vector2 TipAt(Rect target, float angle) => target.Center - Direction(angle) * (target.Size / 2 + new Vector2(Distance));
}
