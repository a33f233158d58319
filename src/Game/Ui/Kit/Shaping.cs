namespace Tumbrix.Ui.Kit;

/// <summary>Methods that adjust an element and return it in its own type, so that calls can be chained.</summary>
public static class Shaping
{
    extension<T>(T element)
        where T : Element
    {
        public T Wide(float width) => element.Also(it => it.Wishes.Width = width);

        public T High(float height) => element.Also(it => it.Wishes.Height = height);

        public T Sized(float width, float height) => element.Wide(width).High(height);

        public T AtLeast(float width = 0, float height = 0) => element.Also(it => it.Wishes.MinSize = new(width, height));

        /// <summary>Takes a share of the spare room in a row or column, or all the room in a stack.</summary>
        public T Grow(float share = 1) => element.Also(it => it.Wishes.Share = share);

        /// <summary>Makes the element fill the available width. Cards and bars do so by default.</summary>
        public T FullWidth(bool fills = true) =>
            element.Also(it =>
            {
                it.Wishes.FillsWidth = fills;
                it.Wishes.Width = null;
            });

        public T Gaps(float gap)
        {
            (element.ChildLayout as LineGroup)?.Gap = gap;
            (element.ChildLayout as GridGroup)?.Gap = new(gap);
            return element;
        }

        /// <summary>Makes the children equally high in a row, equally wide in a column, and both in a stack.</summary>
        public T Even() => element.Also(it => it.ChildLayout.StretchesChildren = true);

        /// <summary>Lets a grid take fewer columns where that makes its rows more equal.</summary>
        public T Balanced() => element.Also(it => it.Object.Get<GridGroup>()!.IsBalanced = true);

        public T Pad(float all = Sizes.Edge) => element.Pad(all, all);

        public T Pad(float sides, float ends) => element.Pad(sides, ends, sides, ends);

        public T Pad(float left, float top, float right, float bottom) =>
            element.Also(it => it.ChildLayout.Padding = new(left, top, right, bottom));

        /// <summary>Sets where the children, or the words of a label, are placed if there is room left.</summary>
        public T Align(Vector2 anchor)
        {
            if (element is Label label)
                label.Renderer.Align = (TextAlign)(anchor.X * 2 + (1 - anchor.Y) * 6);
            else
                element.ChildLayout.Alignment = anchor;
            return element;
        }

        /// <summary>
        /// Takes the element out of the layout and fixes it to an edge, a corner or the middle of its parent. Distances from an edge count
        /// inwards. Distances from the middle count to the right and upwards.
        /// </summary>
        public T Pin(Vector2 anchor, float x = 0, float y = 0)
        {
            element.Free().Box.Pivot = anchor;
            element.Box.HangAt(anchor, new(anchor.X == 1 ? -x : x, anchor.Y == 1 ? -y : y));
            return element;
        }

        /// <summary>Like <c>Pin</c>, but places the element's middle at that point, as for a badge on a corner.</summary>
        public T Straddle(Vector2 anchor, float x = 0, float y = 0) => element.Pin(anchor, x, y).Also(it => it.Box.Pivot = Anchor.Center);

        /// <summary>Takes the element out of the layout: it keeps its own size, takes no room, and only code moves it.</summary>
        public T Free()
        {
            element.Wishes.IsIgnored = true;
            element.Ensure<ContentFitter>();
            return element;
        }

        /// <summary>Covers the whole parent, including its padding, and takes no room.</summary>
        public T Cover(float inset = 0) => element.Free().Also(it => it.Box.Stretch(new(inset)));

        /// <summary>Adds child elements.</summary>
        public T With(params ReadOnlySpan<Element> children)
        {
            var holder = element.ChildLayout.Transform;
            foreach (var child in children)
                child.Transform.SetParent(holder);
            return element;
        }

        /// <summary>Hides the parts of the children that stick out of the element.</summary>
        public T Clipped() => element.Also(it => it.Ensure<Mask>());

        public T Tilted(float degrees) => element.Also(it => it.Transform.LocalAngle = degrees);

        public T Hidden(bool hidden = true) => element.Also(it => it.IsShown = !hidden);

        /// <summary>Sets the opacity of the element and its children. An invisible element keeps its place in the layout.</summary>
        public T Faded(float alpha) => element.Also(it => it.Ensure<CanvasGroup>().Alpha = alpha);

        /// <summary>Removes the colour from all pictures in the element.</summary>
        public T Greyed(bool isGrey = true)
        {
            foreach (var image in element.Object.All<Image>(inactive: true))
                image.Material = isGrey ? Material.Grey : Material.Plain;
            return element;
        }

        /// <summary>Names the element, so that scripts can find it.</summary>
        public T Named(string name) => element.Also(it => it.Object.Name = name);

        /// <summary>Calls the action at each tap, with the tap sound. Only a <see cref="Button"/> also shrinks under the finger.</summary>
        public T OnTap(Action action) => element.Also(it => TapSound.On<Clickable>(it).Clicked += action);

        /// <summary>Keeps taps from reaching what lies behind the element.</summary>
        public T Solid(bool isSolid = true) => element.Also(it => it.Box.TakesInput = isSolid);

        /// <summary>Runs an action on the element, so that other code can be part of the chain of calls.</summary>
        public T Also(Action<T> set)
        {
            set(element);
            return element;
        }
    }

    public static T Tint<T>(this T picture, Color color)
        where T : Picture => picture.Also(it => it.Color = color);
}
