/*
 * Holds the switches and numbers that LevelParameters and LevelManager read for a type of level.
 * LevelTypeManager hands out a fresh instance when a type has no entry, so the initial values here
 * are also the rules of such a type.
 */
using Tumbrix.Gameplay.Drops;
using Tumbrix.Meta.Chests;

namespace Tumbrix.Gameplay.Levels;

/// <summary>The settings for all levels of one type.</summary>
public sealed class LevelParametersConfig
{
    [ShortKey("A")]
    public bool ShowFinalBallWarning;

    [ShortKey("B")]
    public bool CanApplyShieldBooster;

    [ShortKey("C")]
    public bool UseHighScore;

    [ShortKey("D")]
    public bool UseAbilities;

    [ShortKey("E")]
    public bool UseUltimates;

    [ShortKey("F")]
    public bool UseDrones;

    [ShortKey("G")]
    public bool UsePerks;

    [ShortKey("H")]
    public bool UseMissiles;

    [ShortKey("I")]
    public LevelDropType[] DropTypes = [];

    [ShortKey("J")]
    public float FreezeDuration;

    /// <summary>
    /// Keep these in ascending order of FromLevel, because the last rule that the level has reached
    /// wins.
    /// </summary>
    [ShortKey("K")]
    public FinalCapacityGrowthDividerRule[] FinalCapacityGrowthDividers = [];

    [ShortKey("P")]
    public bool DropsInfiniteLifetime;

    [ShortKey("Q")]
    public bool UseSecondChance = true;

    /// <summary>
    /// When false, a second chance or game over leaves the current revive count standing, so it
    /// carries on into the next run.
    /// </summary>
    [ShortKey("T")]
    public bool CanResetRevivesCounter = true;

    [ShortKey("R")]
    public bool OfferToChoosePerks = true;

    [ShortKey("S")]
    public bool CanClaimCoinsOnGameOver = true;

    [ShortKey("U")]
    public bool IsHardLevel;

    /// <summary>
    /// None also makes LevelManager report the upcoming level as one without a reward.
    /// </summary>
    [ShortKey("V")]
    public ChestType ChestType = ChestType.None;

    [ShortKey("X")]
    public bool RVBonusOnWin;

    [ShortKey("Y")]
    public bool RVBonusOnLose;

    [ShortKey("L")]
    public float SpawnDelayFrom;

    [ShortKey("M")]
    public float SpawnDelayTo;

    [ShortKey("N")]
    public bool UseCustomPreset;

    [ShortKey("O")]
    public string? CustomPresetID;
}

/// <summary>The divider that slows the growth of ball values from <see cref="FromLevel"/> on.</summary>
public sealed class FinalCapacityGrowthDividerRule
{
    [ShortKey("A")]
    public int FromLevel = 1;

    /// <summary>
    /// Zero or less doesn't count as a divider: LevelTypeManager then uses its default.
    /// </summary>
    [ShortKey("C")]
    public float FinalCapacityGrowthDivider;
}
