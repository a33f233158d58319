namespace Tumbrix.Meta.MapEvent;

/// <summary>The refilling of map energy. Times are Unix seconds.</summary>
public sealed class MapEnergyData : ISavedRecord
{
    /// <summary>The start of the map on which the refills below were used.</summary>
    [Moment]
    public double MapStart;

    public bool AccumulatingStarted;

    [Moment]
    public double EnergyLastClaimTime;

    [Moment]
    public double QuickRefillLastClaimTime;
    public int QuickRefillsEarned;
    public int FreeRefillsClaimed;
}
