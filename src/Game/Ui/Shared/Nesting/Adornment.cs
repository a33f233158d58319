namespace Tumbrix.Ui.Shared.Nesting;

/// <summary>Marks what explains or adorns and comes uninvited: a hint, a toast, a pointer. It has to find itself a place in the <see cref="FreeRoom"/>.</summary>
public sealed class Adornment : Component;
