namespace Tumbrix.Director;

/// <summary>Marks a class whose public methods are script commands. Its constructor may take the <see cref="Stage"/>.</summary>
interface ICues;
