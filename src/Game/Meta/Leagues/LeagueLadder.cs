namespace Tumbrix.Meta.Leagues;

/// <summary>How many players each league has, in thousands. A league that the backend doesn't mention has none.</summary>
sealed class LeagueLadder(int leagues, IReadOnlyList<LeagueTierData?> tiers)
{
    const float LeastPercent = 0.01f;

    readonly float[] counts = [.. Enumerable.Range(0, leagues).Select(league => tiers.ElementAtOrDefault(league)?.ShownMembersCount ?? 0)];

    public string Text(int league) => SuperNumber.ConvertToSuperNumber(Math.Round(counts[league] * 1000.0)).ToLine();

    /// <summary>0 for the smallest league, 1 for the largest.</summary>
    public float Fill(int league) => counts.Max() > counts.Min() ? (counts[league] - counts.Min()) / (counts.Max() - counts.Min()) : 0;

    /// <summary>A rough estimate for the text "You are in the top X% of all players".</summary>
    public float TopPercent(int league, int playerIndex, int members)
    {
        float behind = counts.Take(league).Sum() + counts.ElementAtOrDefault(league) * playerIndex / Math.Max(1, members);
        return counts.Sum() > 0 ? Math.Clamp(100 - behind / counts.Sum() * 100, LeastPercent, 100) : 100;
    }
}
