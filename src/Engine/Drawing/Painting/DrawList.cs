/*
 * Turns the tree of transforms into a flat list of items in painting order. Visit walks the tree
 * and hands opacity, cut and canvas down in a Scope, while Add records each renderer as an item
 * plus an open entry. When a sort group or canvas ends, Close folds its entries into one, so that
 * the group sorts as a whole. Collect finally sorts what is open, and Unfold expands the groups
 * into the sorted list. The lists are reused, so the spans hold only until the next Collect.
 */
using System.Runtime.InteropServices;

namespace Tumbrix.Engine.Drawing.Painting;

/// <summary>What one camera sees, from back to front. It is built again for each drawing.</summary>
sealed class DrawList
{
    readonly List<Item> items = [];
    readonly List<Item> sorted = [];
    readonly List<Cut> cuts = [];

    // Open: the entries that are not in a finished group yet. Closed: the entries of finished groups, group by group.
    readonly List<Entry> open = [];
    readonly List<Entry> closed = [];
    readonly List<(Transform Root, Scope Scope)> risen = [];

    Camera camera = null!;
    /// <summary>
    /// Visit takes only renderers whose KeptFor equals this: a camera with a subject draws just
    /// what is kept for it, and other cameras just what is kept for none.
    /// </summary>
    Camera? keeper;
    Lens lens;
    bool isMain;

    public ReadOnlySpan<Item> Items => CollectionsMarshal.AsSpan(sorted);

    /// <summary>The clips and masks, to which the items refer by index. The first is the whole view.</summary>
    public ReadOnlySpan<Cut> Cuts => CollectionsMarshal.AsSpan(cuts);

    /// <summary>The index in <see cref="Items"/> at which the interface begins.</summary>
    public int InterfaceStart { get; private set; }

    public void Collect(Camera seenBy)
    {
        camera = seenBy;
        keeper = seenBy.Subject is null ? null : seenBy;
        lens = seenBy.Lens;
        isMain = seenBy == Camera.Main;
        items.Clear();
        sorted.Clear();
        cuts.Clear();
        open.Clear();
        closed.Clear();
        risen.Clear();
        cuts.Add(new Cut(lens.Frame));

        VisitAll(seenBy.Subject?.ChildList ?? Scene.RootList, new Scope(Opacity: 1));
        // Visit can add to this list when a risen canvas contains another one, so the count is
        // read anew each time; a foreach would throw.
        for (var i = 0; i < risen.Count; i++)
            Visit(risen[i].Root, risen[i].Scope, hasRisen: true);

        Sort(CollectionsMarshal.AsSpan(open));
        // Unfold lowers this to the first interface entry; if there is none, the next step but one
        // sets it to the end.
        InterfaceStart = int.MaxValue;
        Unfold(CollectionsMarshal.AsSpan(open));
        InterfaceStart = Math.Min(InterfaceStart, sorted.Count);
    }

    void VisitAll(List<Transform> children, in Scope scope)
    {
        foreach (var child in children)
            if (child.Object.IsActiveInTree)
                Visit(child, scope);
    }

    /// <summary>
    /// An object's opacity applies to itself and its children, but its clip or mask only to its
    /// children: its own renderers use scope.Cut, the children cutBelow.
    /// </summary>
    void Visit(Transform transform, Scope scope, bool hasRisen = false)
    {
        var outer = scope;
        var cutBelow = scope.Cut;
        var components = CollectionsMarshal.AsSpan(transform.Object.ComponentList);
        Entry? group = null;
        foreach (var component in components)
        {
            if (component is Renderer || !component.IsEnabled)
                continue;
            if (component is DrawingScope effect)
            {
                scope.Opacity *= effect.Opacity;
                cutBelow = AddCut(effect, cutBelow);
            }
            else if (component is SortGroup sortGroup && scope.Tree is null)
                group = EntryAt(transform, sortGroup.SortingLayer, sortGroup.Order);
            else if (component is DrawnTree tree && (outer.Tree is null || tree.Order is not null))
            {
                if (outer.Tree is not null && !hasRisen)
                {
                    // A nested canvas with its own order leaves the cuts of its ancestors and is
                    // sorted on its own later. It keeps the outer scope, since the second visit
                    // applies this object's opacity again.
                    risen.Add((transform, outer with { Cut = 0 }));
                    return;
                }
                var root = scope.Tree ??= tree;
                if (root.CoversScreen && !isMain)
                    return;
                var entry = EntryAt(transform, root.SortingLayer, tree.Order ?? 0);
                // Depth 0 makes the distance to the camera irrelevant, so canvases on the screen
                // sort by layer, order and place alone.
                group = root.CoversScreen ? entry with { Depth = 0, IsInterface = true } : entry;
            }
        }

        var first = open.Count;
        if (scope.Opacity > 0 && (camera.Sees(transform.Object.Layer) || scope.Tree is { CoversScreen: true }))
            foreach (var component in components)
                if (component is Renderer { IsEnabled: true } renderer && renderer.KeptFor == keeper)
                    Add(renderer, scope);
        VisitAll(transform.ChildList, scope with { Cut = cutBelow });
        // Inside a canvas, the order of the tree is the painting order, so its entries stay
        // unsorted.
        if (group is { } whole)
            Close(whole, first, sort: scope.Tree is null);
    }

    void Add(Renderer renderer, in Scope scope)
    {
        var entry = scope.Tree is null ? EntryAt(renderer.Transform, renderer.SortingLayer, renderer.Order) : default;
        open.Add(entry with { First = items.Count, Count = Entry.Single });
        items.Add(new Item(renderer, scope.Opacity, scope.Cut, scope.Tree is null ? 1 / Renderer.PixelsPerUnit : 1));
    }

    /// <summary>
    /// The layer takes the upper half of the rank, so no order can outweigh it: layer 1 with order
    /// -1 gives 4294967295, still above layer 0 with the highest order, 2147483647.
    /// </summary>
    Entry EntryAt(Transform transform, int layer, int order) =>
        new(((long)layer << 32) + order, lens.DepthOf(transform.ToWorld.Translation), Place: items.Count);

    /// <summary>
    /// Returns the index of the cut for the children, or the outer one if the effect neither clips
    /// nor masks. A clip copies the outer cut, so an enclosing mask stays in force; a mask links to
    /// it through Outer.
    /// </summary>
    int AddCut(DrawingScope effect, int outer)
    {
        var within = cuts[outer];
        if (effect.Clip is { } clip)
            cuts.Add(within with { Clip = within.Clip.Intersection(lens.Place(effect.Transform.ToWorld).Outline(clip)) });
        else if (effect is SpriteMask mask && mask.Object.Get<Image>() is { } shape)
            cuts.Add(new Cut(within.Clip, shape, mask.IsInverted, outer));
        else
            return outer;
        return cuts.Count - 1;
    }

    /// <summary>Replaces the open entries from <paramref name="first"/> on with one entry for their group.</summary>
    void Close(Entry group, int first, bool sort)
    {
        var members = CollectionsMarshal.AsSpan(open)[first..];
        if (members.IsEmpty)
            return;
        if (sort)
            Sort(members);
        // The members must be copied before the open list is cut short, as they are a view into
        // it. Inner groups close first, and closed only grows, so their ranges stay valid.
        group = group with { First = closed.Count, Count = members.Length };
        closed.AddRange(members);
        CollectionsMarshal.SetCount(open, first);
        open.Add(group);
    }

    static void Sort(Span<Entry> entries)
    {
        for (var i = 1; i < entries.Length; i++)
            if (entries[i - 1].CompareTo(entries[i]) > 0)
            {
                // This sort isn't stable, so entries of equal rank and depth rely on Place to keep
                // the order of the tree.
                entries.Sort();
                return;
            }
    }

    void Unfold(ReadOnlySpan<Entry> entries)
    {
        foreach (ref readonly var entry in entries)
        {
            if (entry.IsInterface)
                InterfaceStart = Math.Min(InterfaceStart, sorted.Count);
            if (entry.Count == Entry.Single)
                sorted.Add(items[entry.First]);
            else
                Unfold(CollectionsMarshal.AsSpan(closed).Slice(entry.First, entry.Count));
        }
    }

    public readonly record struct Item(Renderer Renderer, float Opacity, int Cut, float PixelLength);

    /// <summary>Limits drawing to a rectangle of view space and to the shape of a mask.</summary>
    /// <param name="Outer">The index of the cut that holds the next outer mask.</param>
    public readonly record struct Cut(Rect Clip, Image? Shape = null, bool IsInverted = false, int Outer = 0);

    /// <summary>What an object hands down to its children.</summary>
    record struct Scope(float Opacity, int Cut = 0, DrawnTree? Tree = null);

    /// <summary>One item or one finished group, with the values by which it is sorted.</summary>
    readonly record struct Entry(long Rank, float Depth, int Place, int First = 0, int Count = 0, bool IsInterface = false)
        : IComparable<Entry>
    {
        /// <summary>
        /// Marks First as an index into items; otherwise First and Count give a range of the closed
        /// list.
        /// </summary>
        public const int Single = -1;

        /// <summary>
        /// Depth is compared in reverse, so that far things are painted first and near ones cover
        /// them. Places are counts of items and not negative, so their difference can't overflow.
        /// </summary>
        public int CompareTo(Entry other) =>
            Rank != other.Rank ? Rank.CompareTo(other.Rank)
            : Depth != other.Depth ? other.Depth.CompareTo(Depth)
            : Place - other.Place;
    }
}
