namespace Tumbrix.Engine.Interface.Arranging;

/// <summary>
/// Sizes a box whose size neither a group nor its anchors decide. The box gets the length that it asks for, or its parent's length if it
/// asks for a share.
/// </summary>
public sealed class ContentFitter : LayoutPart
{
    public bool FitsWidth
    {
        get;
        set => Change(ref field, value);
    } = true;

    public bool FitsHeight
    {
        get;
        set => Change(ref field, value);
    } = true;

    internal void Fit(Axis axis)
    {
        var box = Object.Box;
        bool isStretched = box.AnchorMin[(int)axis] != box.AnchorMax[(int)axis];
        bool isPlaced = !box.State.IsFree && box.Parent?.Object.Get<LayoutGroup>() is { IsEnabled: true };
        if (isStretched || isPlaced || !(axis == Axis.X ? FitsWidth : FitsHeight))
            return;
        var asked = box.Asked(axis);
        box.SetLength(axis, asked.Share > 0 && box.Parent is { } parent ? asked.Within(parent.Length(axis)) : asked.Wanted);
    }
}
