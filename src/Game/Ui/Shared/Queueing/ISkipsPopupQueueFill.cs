namespace Tumbrix.Ui.Shared.Queueing;

/// <summary>Marks a screen whose closing doesn't make the popup queue look for something to show.</summary>
public interface ISkipsPopupQueueFill;
