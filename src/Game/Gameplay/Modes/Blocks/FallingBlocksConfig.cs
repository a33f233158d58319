using Tumbrix.Gameplay.Levels.Rewards;

namespace Tumbrix.Gameplay.Modes.Blocks;

/// <summary>The settings of the levels in which rows of blocks come down.</summary>
public sealed class FallingBlocksConfig : BaseLevelRewardConfig
{
    /// <summary>The room that should be left between the top of the screen and the portal.</summary>
    [ShortKey("T")]
    public float PortalTopOffset = 1;

    /// <summary>The delay before the portal closes, in seconds.</summary>
    [ShortKey("V")]
    public float PortalCloseDelay = 1.5f;

    /// <summary>The step to which the lowest row falls when a level begins. The portal is never below this step.</summary>
    [ShortKey("X")]
    public int StartRowsAmount = 6;

    /// <summary>If the lowest row is above this step, all rows are pulled down without the usual wait.</summary>
    [ShortKey("Y")]
    public int MaxRowsAmount = 10;

    /// <summary>Seconds until a freeze has its full effect on the rows.</summary>
    [ShortKey("Z")]
    public float FreezeDuration = 2;

    [ShortKey("W")]
    public int TutorialsCount = 3;

    public override string MinVersion => "1.0.0.0";
}
