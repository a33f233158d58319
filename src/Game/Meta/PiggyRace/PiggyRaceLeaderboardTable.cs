namespace Tumbrix.Meta.PiggyRace;

/// <summary>One racer, with the current rank and the rank that the player last saw.</summary>
/// <param name="HasUpdateFromLastSeen">Whether the racer's coins have changed enough to show the change.</param>
public sealed record PiggyRaceMember(
    string Avatar,
    string? Nickname,
    bool HasUpdateFromLastSeen,
    PiggyRaceRank CurrentRank,
    PiggyRaceRank LastSeenRank
)
{
    internal PiggyRaceRank Rank(bool lastSeen) => lastSeen ? LastSeenRank : CurrentRank;
}

/// <summary>The racers, best first. A table is never changed, only replaced.</summary>
public sealed record PiggyRaceLeaderboardTable(IReadOnlyList<PiggyRaceMember> Members, int PlayerIndex)
{
    internal bool AnyUpdates => Members.Any(member => member.HasUpdateFromLastSeen);
    internal PiggyRaceMember PlayerMember => Members[PlayerIndex];
}

/// <summary>The racers of each stage, as indices of <see cref="PiggyRaceLeaderboardTable.Members"/>.</summary>
sealed record PiggyRaceTierTable(IReadOnlyList<List<int>> MemberIndicesByTier, int PlayerTierIndex)
{
    public int MaxTierIndex => MemberIndicesByTier.Count - 1;
}
