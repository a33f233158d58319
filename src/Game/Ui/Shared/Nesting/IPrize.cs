namespace Tumbrix.Ui.Shared.Nesting;

/// <summary>Marks a picture or a description of an item, which an <see cref="Adornment"/> must not cover.</summary>
public interface IPrize;
