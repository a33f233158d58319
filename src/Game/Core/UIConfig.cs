namespace Tumbrix.Core;

/// <summary>Switches for parts of the interface.</summary>
public sealed class UIConfig : RemoteConfigs
{
    /// <summary>Whether the page of items begins with the chests.</summary>
    public bool ChestSectionEnabled;

    /// <summary>If false, the skins tab is locked and skins give no bonuses until the player unlocks one of the new skins.</summary>
    public bool SkinTabEnabled;

    /// <summary>Whether abilities, ultimates and drones can only be replaced, never taken off.</summary>
    public bool BlockUnequipNonWeapons = true;

    /// <summary>Whether the coin and diamond counters in a level show only what the player earned in that level.</summary>
    public bool LevelHudCurrenciesEnabled;

    /// <summary>Whether the new revive popup is used in place of the two older ones, with and without the lucky wheel.</summary>
    public bool NewReviveFlowEnabled;

    public override string MinVersion => "4.0.1.0";
}
