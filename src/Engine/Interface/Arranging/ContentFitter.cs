namespace Tumbrix.Engine.Interface.Arranging;

/// <summary>
/// Fits a box to its content, unless a layout group or the anchors decide its size. A box that asks for a share fills its parent.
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
