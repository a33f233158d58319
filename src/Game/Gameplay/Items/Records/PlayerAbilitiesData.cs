namespace Tumbrix.Gameplay.Items.Records;

/// <summary>How often the player has ever started an ability.</summary>
public sealed class PlayerAbilitiesData
{
    public int TotalUsedCount;
}
