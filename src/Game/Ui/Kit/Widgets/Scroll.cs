/*
 * Wraps an element that it is given in a vertical scroll view. Over must run before the rest is
 * used, since it sets the Content that Holder returns and the Scroller that Reveal moves.
 */
namespace Tumbrix.Ui.Kit.Widgets;

/// <summary>A column that scrolls if it doesn't fit.</summary>
public sealed class Scroll : Element
{
    public Element Content { get; private set; } = null!;

    /// <summary>Gives access to the scroll offset.</summary>
    public ScrollView Scroller { get; private set; } = null!;

    internal override Element Holder => Content;

    public void Reveal(Element element, bool glide = false) => Scroller.Reveal(element.Box, glide);

    internal Scroll Over(Element content)
    {
        Content = content.Align(Anchor.Top);
        content.Transform.SetParent(Transform);
        Scroller = Object.Add<ScrollView>(view =>
        {
            view.Content = content.Box;
            view.Axis = Axis.Y;
        });
        return this.FullWidth();
    }
}
