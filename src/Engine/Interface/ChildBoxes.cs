namespace Tumbrix.Engine.Interface;

/// <summary>The active child boxes of a box. A <c>foreach</c> over them allocates no memory.</summary>
public struct ChildBoxes(Box parent, bool placedOnly = false)
{
    int index = -1;

    public Box Current { get; private set; } = null!;

    public readonly ChildBoxes GetEnumerator() => this;

    public bool MoveNext()
    {
        var children = parent.Transform.Children;
        while (++index < children.Count)
            if (children[index].Object is { IsActive: true, BoxIfAny: { } box } && !(placedOnly && box.State.IsFree))
            {
                Current = box;
                return true;
            }
        return false;
    }
}
