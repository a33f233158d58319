namespace Tumbrix.Engine.Interface;

/// <summary>Sizes a box that no group sizes: as large as it asks to be, or as its parent where it asks for a share.</summary>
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
        if (!(axis == Axis.X ? FitsWidth : FitsHeight))
            return;
        var box = Object.Box;
        var asked = box.Asked(axis);
        box.SetLength(axis, asked.Share > 0 && box.Parent is { } parent ? asked.Within(parent.Length(axis)) : asked.Wanted);
    }
}
