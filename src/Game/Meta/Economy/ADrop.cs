namespace Tumbrix.Meta.Economy;

/// <summary>Something that falls out of a ball for the cannon to collect.</summary>
[NotYet("Nothing drops; signals only name the class.")]
public abstract class ADrop : Component;
