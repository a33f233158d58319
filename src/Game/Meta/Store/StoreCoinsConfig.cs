namespace Tumbrix.Meta.Store;

/// <summary>The shop's coins.</summary>
[NotYet("Only what the menu asks.")]
public sealed class StoreCoinsConfig : RemoteConfigs
{
    public bool Enabled;

    public override string MinVersion => "3.9.0.0";
}
