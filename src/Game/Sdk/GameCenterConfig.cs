namespace Tumbrix.Sdk;

/// <summary>The switch for a platform's own leaderboards.</summary>
public sealed class GameCenterConfig : RemoteConfigs
{
    [ShortKey("A"), NotRead]
    public bool IsEnabled;
}
