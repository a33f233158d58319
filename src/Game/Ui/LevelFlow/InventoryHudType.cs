namespace Tumbrix.Ui.LevelFlow;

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
}
