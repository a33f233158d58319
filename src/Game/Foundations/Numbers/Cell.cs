namespace Tumbrix.Foundations.Numbers;

/// <summary>A place or a size on a grid.</summary>
public record struct Cell(int X, int Y)
{
    public int X = X;
    public int Y = Y;
}
