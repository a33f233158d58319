namespace Tumbrix.Ui.Shared.Nesting;

/// <summary>Marks hints, toasts and pointers, which must not cover what <see cref="FreeRoom"/> protects.</summary>
public sealed class Adornment : Component;
