namespace Tumbrix.Ui.Kit.Widgets;

/// <summary>A view that is only used as a part of other views. The gallery doesn't draw it by itself.</summary>
public abstract class Widget : View;
