namespace Tumbrix.Engine.Interface;

/// <summary>A direction on the canvas; its number is the index into a vector.</summary>
public enum Axis
{
    X,
    Y,
}
