namespace Tumbrix.Ui.Shared.Queueing;

/// <summary>Closing a screen with this interface doesn't fill the popup queue.</summary>
public interface ISkipsPopupQueueFill;
