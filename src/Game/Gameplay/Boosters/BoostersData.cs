namespace Tumbrix.Gameplay.Boosters;

/// <summary>Whether the first free boosters have been handed out.</summary>
public sealed class BoostersData : ISavedRecord
{
    public bool IsFreeBoosterResourcesClaimed;
}
