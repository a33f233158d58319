namespace Tumbrix.Ui.Shared.Queueing;

/// <summary>Which popups may greet the player in the menu, when and how often.</summary>
public sealed class PopupQueueConfig : RemoteConfigs
{
    [ShortKey("A")]
    public int MaxPopupsOnGameLaunch = 3;

    /// <summary>For every occasion but the launch.</summary>
    [ShortKey("B")]
    public int MaxPopupsOnMenuEnter = 3;

    [ShortKey("C")]
    public PopupCategorySettings[] Popups = [];

    public override string MinVersion => "3.4.0.0";
}
