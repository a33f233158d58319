namespace Tumbrix.Meta.Store;

/// <summary>The store's offers of shards, which take the place of the free chest's side button.</summary>
[NotYet("Only what the menu asks.")]
public sealed class StoreShardsConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool Enabled;
    public int UnlockAtLevel;

    public override string MinVersion => "3.9.0.0";
}
