namespace Tumbrix.Meta.Leaderboards;

/// <summary>Converts between places and stars, as if a tier's members were spread evenly from its most stars to its fewest.</summary>
readonly record struct TierScale(int Min, int Max, int Members)
{
    public int LastPlace => Math.Max(0, Members - 1);

    public int PlaceOf(int stars) =>
        Max == Min ? 0 : (int)(Mathf.Clamp01((Math.Clamp(stars, 0, Max) - Max) / (float)(Min - Max)) * LastPlace);

    public int StarsAt(int place) =>
        LastPlace == 0 ? Max : (int)MathF.Ceiling(Max + (Min - Max) * (Math.Clamp(place, 0, LastPlace) / (float)LastPlace));

    /// <summary>About how many stars lie between two members who are this many places apart.</summary>
    public int StarsOver(int places) => (int)MathF.Ceiling((Max - Min) / (float)Math.Max(1, Members) * places);
}
