namespace Tumbrix.Meta.PiggyRace;

/// <summary>A racer's position in the race. Places and tiers count from 0.</summary>
public readonly record struct PiggyRaceRank(int PlaceIndex, int TierIndex, float TierProgress, int CurrencyAmount)
{
    /// <summary>Returns the tier plus the progress in that tier.</summary>
    internal static float RankToFloat(PiggyRaceRank rank) => rank.TierIndex + Mathf.Clamp01(rank.TierProgress);

    /// <summary>Interpolates between two ranks as if each tier were longer by <paramref name="extendOffset"/> at both ends.</summary>
    internal static PiggyRaceRank LerpRankExtended(PiggyRaceRank start, PiggyRaceRank finish, float value, float extendOffset)
    {
        float width = 1 + 2 * extendOffset;
        float along = Between(Along(start), Along(finish));
        int tier = (int)MathF.Floor(along / width);
        return new(
            (int)MathF.Floor(Between(start.PlaceIndex, finish.PlaceIndex)),
            tier,
            along - width * tier - extendOffset,
            (int)MathF.Floor(Between(start.CurrencyAmount, finish.CurrencyAmount))
        );

        float Along(PiggyRaceRank rank) => width * rank.TierIndex + rank.TierProgress + extendOffset;
        float Between(float from, float to) => from + Mathf.Clamp01(value) * (to - from);
    }
}
