namespace Tumbrix.Backend;

public sealed class ServerConfig : RemoteConfigs
{
    /// <summary>Whether the backend and the cloud save are on.</summary>
    [ShortKey("A")]
    public bool ServerFeatureEnabled = true;

    public override string MinVersion => "1.0.0.0";
}
