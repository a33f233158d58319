namespace Tumbrix.Ui.Shared.Queueing;

/// <summary>The cooldowns of the popups that the popup queue opens.</summary>
public sealed class PopupQueueData : ISavedRecord
{
    public List<PopupData> Popups = [];
}

/// <summary>A popup's class, and when the queue last opened it, in Unix seconds. The time is 0 after a reset of the cooldown.</summary>
public sealed class PopupData
{
    public string TypeFullName = "";

    [Moment]
    public double LastOpenTimestamp;
}
