namespace Tumbrix.Core;

/// <summary>Switches for parts of the interface.</summary>
public sealed class UIConfig : RemoteConfigs
{
    public bool ChestSectionEnabled;

    public bool SkinTabEnabled;

    public bool BlockUnequipNonWeapons = true;

    public bool LevelHudCurrenciesEnabled;

    public bool NewReviveFlowEnabled;

    public override string MinVersion => "4.0.1.0";
}
