namespace Tumbrix.Sdk;

/// <summary>A switch for a platform's own leaderboards, which the game doesn't use.</summary>
public sealed class GameCenterConfig : RemoteConfigs
{
    [ShortKey("A"), NotRead]
    public bool IsEnabled;
}
