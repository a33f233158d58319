namespace Tumbrix.Gameplay.Abilities;

/// <summary>How often an ability has been started.</summary>
public sealed class PlayerAbilitiesData : ISavedRecord
{
    public int TotalUsedCount;
}
