namespace Tumbrix.Ui.LevelFlow;

/// <summary>Whether a level's loot is listed and claimed after it.</summary>
[NotYet("Only what the HUD asks.")]
public sealed class LevelLootConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsEnabled;

    public override string MinVersion => "1.0.0.0";
}
