namespace Tumbrix.Meta.Chests;

/// <summary>The chest that is free once a day.</summary>
[NotYet("Only what the menu asks.")]
public sealed class FreeChestConfig : RemoteConfigs
{
    [ShortKey("D")]
    public int UnlockAtLevel = 6;

    public override string MinVersion => "3.8.0.0";
}
