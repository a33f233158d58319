namespace Tumbrix.Meta.Offers;

/// <summary>The level on which the starter pack was last offered, 0 for never.</summary>
public sealed class PreLevelStarterPackData : ISavedRecord
{
    public int LastShownLevel;
}
