namespace Tumbrix.Core;

/// <summary>Switches for parts of the interface.</summary>
public sealed class UIConfig : RemoteConfigs
{
    /// <summary>The page of items begins with the chests.</summary>
    public bool ChestSectionEnabled;

    /// <summary>Weapons have skins with bonuses. When this is off, they still do once one of the new skins is unlocked.</summary>
    public bool SkinTabEnabled;

    /// <summary>An item of any kind can then only be replaced, never taken off.</summary>
    public bool BlockUnequipNonWeapons = true;

    /// <summary>In a level, the counters show what it has earned instead of what the player owns.</summary>
    public bool LevelHudCurrenciesEnabled;

    /// <summary>One revive popup for every defeat, in place of the second chance with or without a wheel.</summary>
    public bool NewReviveFlowEnabled;

    public override string MinVersion => "4.0.1.0";
}
