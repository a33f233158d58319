/*
 * Walks the tree of each root canvas depth first, parents before children. The recursive calls
 * share the best box so far by reference, while rank and clipping are copies that affect only the
 * subtree. At asks the world only where no box was hit.
 */
namespace Tumbrix.Engine.Interface;

/// <summary>Finds the front-most object under a point of the screen.</summary>
public static class HitTest
{
    /// <summary>What a press at this point would land on: the interface first, then the world.</summary>
    public static SceneObject? At(Vector2 point) => FrontBox(point)?.Object ?? PickArea.At(point)?.Object;

    /// <summary>The front-most box that takes input.</summary>
    internal static Box? FrontBox(Vector2 point)
    {
        var front = new Front(null, (int.MinValue, int.MinValue));
        for (int i = 0; i < Canvas.All.Count; i++)
            if (Canvas.All[i].IsRoot)
                Search(Canvas.All[i].Object, point, (Canvas.All[i].SortingLayer, 0), isClipped: false, ref front);
        return front.Box;
    }

    static void Search(SceneObject at, Vector2 point, (int Layer, int Order) rank, bool isClipped, ref Front front)
    {
        // An order of its own also lifts the canvas out of the masks above it; a mask on this same
        // object still clips, as it is tested afterwards.
        if (at.Get<Canvas>() is { IsEnabled: true, Order: { } order })
        {
            rank.Order = order;
            isClipped = false;
        }
        if (at.Get<Mask>() is { IsEnabled: true })
            isClipped |= !at.Box.Covers(point);

        // Layer is compared before order. On equal rank the later box wins, so children cover
        // their parents and later siblings cover earlier ones.
        if (!isClipped && at.BoxIfAny is { TakesInput: true } box && rank.CompareTo(front.Rank) >= 0)
            if (box.Covers(point) && CanvasGroup.Over(at).TakesInput && !(box.LetsWorldThrough && PickArea.SeenAt(point) is not null))
                front = new(box, rank);

        var children = at.Transform.Children;
        for (int i = 0; i < children.Count; i++)
            if (children[i].Object.IsActive)
                Search(children[i].Object, point, rank, isClipped, ref front);
    }

    record struct Front(Box? Box, (int Layer, int Order) Rank);
}
