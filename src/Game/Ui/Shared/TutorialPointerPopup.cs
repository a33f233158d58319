namespace Tumbrix.Ui.Shared;

/// <summary>Points at a spot until the next touch, which reaches what lies there.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class TutorialPointerPopup : CloseableScreen<TutorialPointerPopupProperties>
{
    Element highlightPivot = null!;
    Picture arrow = null!;

    public override bool ShowBackground => false;

    // A transition would swallow the tap that it asks for.
    protected internal override UITransition? Transition => null;

    protected override Element Sketch() =>
        Stack(highlightPivot = Stack(arrow = Icon("ui/arrow-down", 170).Pin(Anchor.Bottom, y: 30)).Free());

    public override void Sample()
    {
        Properties = new(Box.WorldCenter, 30);
        Point();
    }

    protected override void OnOpening()
    {
        base.OnOpening();
        Point();
    }

    protected override void OnPropertiesUpdated() => Point();

    protected override void OnUpdate()
    {
        if (Input.WentDown)
            UI_Close();
    }

    void Point()
    {
        highlightPivot.Tilted(Properties!.Angle).Box.HangAt(Anchor.BottomLeft, Box.FromWorld(Properties.Position));
        arrow.Pulse();
    }
}
