namespace Tumbrix.Meta.Leaderboards;

/// <summary>The ways in which bots spread their effort over an event.</summary>
public sealed class LeaderboardBotProgressDatabase
{
    public List<Curve> Curves = [];
}
