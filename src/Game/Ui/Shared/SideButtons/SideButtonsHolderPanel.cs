namespace Tumbrix.Ui.Shared.SideButtons;

/// <summary>The two columns at the sides of the menu. A column with too many buttons shrinks, so that it ends above the ground.</summary>
[OnLayer(ScreenLayer.Panels, order: 38)]
public sealed class SideButtonsHolderPanel : GameScreen
{
    /// <summary>The width of the texts between the columns.</summary>
    public const float WidthBetween = 640;

    const float Margin = 16;
    const float BelowCounters = 170;
    const float LongestColumn = 1000;

    internal Element LeftColumn { get; private set; } = null!;
    internal Element RightColumn { get; private set; } = null!;

    protected override Element Sketch() =>
        Stack(
            LeftColumn = Column().Gaps(18).Pin(Anchor.TopLeft, Margin, BelowCounters),
            RightColumn = Column().Gaps(18).Pin(Anchor.TopRight, Margin, BelowCounters)
        );

    protected override void OnLateUpdate()
    {
        Fit(LeftColumn);
        Fit(RightColumn);
    }

    static void Fit(Element column) => column.Transform.LocalScale = new(LongestColumn / MathF.Max(LongestColumn, column.Box.Rect.Height));
}
