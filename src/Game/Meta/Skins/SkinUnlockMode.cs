namespace Tumbrix.Meta.Skins;

/// <summary>How the player gets a weapon skin.</summary>
public enum SkinUnlockMode
{
    NotAvailable = 0,
    Default = 1,
    MaxTier = 2,
    Purchase = 3,
}
