namespace Tumbrix.Core;

/// <summary>Switches for parts of the interface.</summary>
public sealed class UIConfig : RemoteConfigs
{
    /// <summary>Whether the page of items begins with the chests.</summary>
    public bool ChestSectionEnabled;

    /// <summary>Whether skins and their bonuses appear before the player has unlocked one of the new skins.</summary>
    public bool SkinTabEnabled;

    /// <summary>Whether abilities, ultimates and drones can only be replaced, never taken off.</summary>
    public bool BlockUnequipNonWeapons = true;

    /// <summary>Whether the coin and diamond counters in a level show only what the player earned in that level.</summary>
    public bool LevelHudCurrenciesEnabled;

    /// <summary>Whether one new popup offers every revive, in place of the older popups with and without a wheel.</summary>
    public bool NewReviveFlowEnabled;

    public override string MinVersion => "4.0.1.0";
}
