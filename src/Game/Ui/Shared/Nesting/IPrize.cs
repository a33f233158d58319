namespace Tumbrix.Ui.Shared.Nesting;

/// <summary>The picture or the description of something that the player has won or bought, which nothing may cover.</summary>
public interface IPrize;
