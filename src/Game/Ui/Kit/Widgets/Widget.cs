namespace Tumbrix.Ui.Kit.Widgets;

/// <summary>A view that belongs to the kit. It is made by its factory, and the gallery shows it in the samplers.</summary>
public abstract class Widget : View;
