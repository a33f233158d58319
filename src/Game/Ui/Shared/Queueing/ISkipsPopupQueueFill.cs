namespace Tumbrix.Ui.Shared.Queueing;

/// <summary>A screen whose closing is no occasion for the popup queue.</summary>
public interface ISkipsPopupQueueFill;
