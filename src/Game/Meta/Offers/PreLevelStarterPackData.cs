namespace Tumbrix.Meta.Offers;

/// <summary>The level on which <see cref="PreLevelStarterPackController"/> last showed the starter pack; 0 for never.</summary>
public sealed class PreLevelStarterPackData : ISavedRecord
{
    public int LastShownLevel;
}
