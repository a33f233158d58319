namespace Tumbrix.Director;

/// <summary>A class whose public methods are lines of a script. It is found by itself, and gets the <see cref="Stage"/> if its constructor takes it.</summary>
interface ICues;
