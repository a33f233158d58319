namespace Tumbrix.Sdk;

/// <summary>The switch for a platform's own leaderboards. The remote service may deliver it; nothing reads it.</summary>
public sealed class GameCenterConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsEnabled;
}
