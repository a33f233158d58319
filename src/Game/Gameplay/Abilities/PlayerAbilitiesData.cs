namespace Tumbrix.Gameplay.Abilities;

/// <summary>How often the player has ever started an ability.</summary>
public sealed class PlayerAbilitiesData : ISavedRecord
{
    public int TotalUsedCount;
}
