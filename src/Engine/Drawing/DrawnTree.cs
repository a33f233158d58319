namespace Tumbrix.Engine.Drawing;

/// <summary>Draws the objects below it as one group, in tree order. One unit is one sprite pixel.</summary>
public abstract class DrawnTree : Component
{
    /// <summary>By default the tree is in front of the whole world. A nested tree uses the layer of its root.</summary>
    public int SortingLayer = short.MaxValue;

    /// <summary>A nested tree with an order of its own is sorted like a root, and the masks around it don't cut it.</summary>
    public int? Order;

    /// <summary>A root that covers the screen is drawn only for the main camera, after all cameras and their passes.</summary>
    public virtual bool CoversScreen => false;
}
