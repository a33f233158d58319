namespace Tumbrix.Bench;

/// <summary>Sets a scene up on an empty engine and measures it. Every class with this interface is found and run.</summary>
interface IMeasure
{
    IEnumerable<Figure> Take();
}
