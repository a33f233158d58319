namespace Tumbrix.Meta.PiggyRace;

/// <summary>The piggy race as the backend last described it.</summary>
public sealed class ServerPiggyRaceData : BasePiggyRaceData
{
    public PiggyRaceEventState State;
    public PiggyRaceCategory Category;
    public int RaceId;

    /// <summary>The last race whose prize was taken, so that no late reply offers it again.</summary>
    public int ClaimedRaceId = -1;
    public DateTime StartingTime;
    public DateTime PendingTime;
    public float EventDurationInHours;
}
