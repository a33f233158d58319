/*
 * Merges two records of castle progress field by field, so that march slots, level and mission
 * refreshes never go back.
 */
namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>What the cloud keeps of the player's progress in an event.</summary>
public sealed class RememberedCastle
{
    public int MarchSlotCount;
    public int Level;
    public SuperNumber ArmyPower;
    public MissionsData MissionsData = new();

    internal void KeepBetter(RememberedCastle other)
    {
        MarchSlotCount = Math.Max(MarchSlotCount, other.MarchSlotCount);
        if (other.Level > Level)
        {
            // Power follows the higher level, even if that power is the smaller one.
            Level = other.Level;
            ArmyPower = other.ArmyPower;
        }
        if (other.MissionsData.TotalRefreshCount > MissionsData.TotalRefreshCount)
            MissionsData = other.MissionsData;
    }
}
