namespace Tumbrix.Engine.Drawing;

/// <summary>Sorts everything on and below its object as one; the layers and orders inside count only among each other.</summary>
public sealed class SortGroup : Component
{
    public int SortingLayer;
    public int Order;
}
