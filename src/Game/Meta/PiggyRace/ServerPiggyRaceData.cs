namespace Tumbrix.Meta.PiggyRace;

/// <summary>The piggy race as the backend last described it.</summary>
public sealed class ServerPiggyRaceData : BasePiggyRaceData
{
    public PiggyRaceEventState State;
    public PiggyRaceCategory Category;
    public int RaceId;
    public DateTime StartingTime;
    public DateTime PendingTime;
    public float EventDurationInHours;
}
