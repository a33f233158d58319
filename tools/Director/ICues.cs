namespace Tumbrix.Director;

/// <summary>Marks a class whose public methods are lines of a script. Its constructor may take the <see cref="Stage"/>.</summary>
interface ICues;
