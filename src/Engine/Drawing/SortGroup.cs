namespace Tumbrix.Engine.Drawing;

/// <summary>Sorts everything on and below its object as one. The layers and orders inside matter only within the group.</summary>
public sealed class SortGroup : Component
{
    public int SortingLayer;
    public int Order;
}
