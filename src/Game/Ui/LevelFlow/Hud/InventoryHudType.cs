namespace Tumbrix.Ui.LevelFlow.Hud;

/// <summary>A set of the counters and buttons at the top of the screen.</summary>
[Flags]
public enum InventoryHudType
{
    None = 0,
    Coin = 1,
    Diamond = 2,
    ExtraLife = 4,
    Vuvarur = 8,
    PiggyCoin = 16,
    LevelScore = 32,
    Pause = 64,
    Settings = 128,
    MapEnergy = 256,
    MapArmyPower = 512,
    MapMetal = 1024,
    MapLevelScore = 2048,
    ShardSpectral = 4096,
    LevelCoins = 8192,
    LevelDiamonds = 16384,
    KeyChestFree = 32768,
    KeyChestPremium = 65536,
}
