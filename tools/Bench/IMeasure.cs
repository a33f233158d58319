namespace Tumbrix.Bench;

/// <summary>A benchmark. <c>Program.cs</c> finds every class with this interface.</summary>
interface IMeasure
{
    IEnumerable<Figure> Take();
}
