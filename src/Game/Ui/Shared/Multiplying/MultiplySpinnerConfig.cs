namespace Tumbrix.Ui.Shared.Multiplying;

/// <summary>The spinner that multiplies loot at the end of a level.</summary>
public sealed class MultiplySpinnerConfig : RemoteConfigs
{
    public List<float> MultiplierWinValues = [1.5f, 2.5f, 3];

    public List<float> MultiplierLoseValues = [1, 2, 3];

    public int LevelCompleteDiamondsCount;

    public int LevelLoseDiamondsMax = 45;

    /// <summary>The chance, in percent, that a destroyed small ball adds a bonus gem.</summary>
    public int AddDiamondOnLosePercent = 40;

    /// <summary>How many bonus gems the player must have collected for the spinner to appear after a lost level.</summary>
    public int BonusDiamondsAfter = 5;

    public float BonusCoinsDivider = 2.5f;

    public bool EnabledInLose;

    public bool EnabledInWin = true;

    public override string MinVersion => "4.1.0.0";
}
