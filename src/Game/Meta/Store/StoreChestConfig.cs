namespace Tumbrix.Meta.Store;

/// <summary>The shop's chests.</summary>
[NotYet("Only what the menu asks.")]
public sealed class StoreChestConfig : RemoteConfigs
{
    [ShortKey("E")]
    public bool KeysEnabled;

    public override string MinVersion => "4.2.0.0";
}
