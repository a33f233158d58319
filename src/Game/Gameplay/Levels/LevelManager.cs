namespace Tumbrix.Gameplay.Levels;

/// <summary>Owns the level being played: its number, its type, its balls to come and its revives.</summary>
[NotYet("Every level is an ordinary one without balls, so none is ever completed.")]
public sealed class LevelManager
{
    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    /// <summary>The level that the player is on: the next one to play.</summary>
    public int LevelNumber => playerDataManager.Get<LevelData>().Level;
    public LevelModel? Model { get; private set; }
    public LevelParametersConfig LevelParametersConfig { get; } = new();
    public LevelPresetModel? CurrentLevelPreset => null;
    public int LevelBallsCount => 0;
    public int LevelTotalSmallBallsCount => 0;
    public int LevelCoinsReward => 0;
    public float CurrentLevelCoins => 0;
    public Dictionary<int, int> BallsCoinsDict { get; } = [];
    public ShuffleBag<float> ValueMultiplierShuffleBag { get; } = [];
    public int TotalRevivesCount { get; set; }
    public int TotalFreeRevivesCount { get; set; }
    public int TotalMapRevivesCount { get; set; }
    public int TotalRevivesCountOnCurrentLevel { get; set; }
    public bool IsLevelWithFreeRevive => false;
    public bool CanReviveForFree => false;
    public bool ShowLevelDebugParams { get; set; }

    public LevelType GetLevelType(int levelNumber) => LevelType.Default;

    public void GenerateLevel() => GenerateLevel(GetLevelType(LevelNumber));

    public void GenerateLevel(LevelType levelType) =>
        Model = new()
        {
            LevelNo = LevelNumber,
            Parameters = new(levelType, LevelParametersConfig, GetFinalCapacityGrowthDivider(LevelNumber, levelType)),
        };

    public void Clear() => Model = null;

    public void ChangePreset() { }

    public void CompleteLevel() { }

    public float GetFinalCapacityGrowthDivider(int level, LevelType levelType) => 0;

    public LevelParams? GetLevelParams(int level) => null;

    public LevelParams? GetLevelParams(int level, LevelParameters parameters) => null;

    public float GetPresetsSum() => 1;

    public float GetPresetsSum(int levelsAmount) => 1;

    public float GetPresetsSumOnLevel(int level) => 1;

    public float GetPresetsMaxBallValue() => 0;

    public bool IsUpcomingLevelHard() => false;

    public bool IsUpcomingLevelWithReward() => false;

    public float GetLevelPercentPassed(float multiplier) => 0;

    public int GetLastNormalLevelNumber() => LevelNumber;

    public double CalculateLevelMaxDamage(int level) => 0;

    public double CalculateLevelMaxKill(int level) => 0;
}
