using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Levels.Rewards;
using Tumbrix.Gameplay.Levels.Tuning;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Rewards;

namespace Tumbrix.Gameplay.Levels;

/// <summary>Owns the level being played: its number, its type, its balls to come and its revives.</summary>
public sealed class LevelManager : IInitializable
{
    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly DropManager dropManager = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly BallSpawnManager ballSpawnManager = null!;

    [Inject]
    readonly PlayerStatsManager playerStatsManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly BallCalculator ballCalculator = null!;

    [Inject]
    readonly LevelResourceManager levelResourceManager = null!;

    [Inject]
    readonly RewardManager rewardManager = null!;

    [Inject]
    readonly LevelTypeManager levelTypeManager = null!;

    [Inject]
    readonly LevelDifficultyManager levelDifficultyManager = null!;

    [Inject]
    readonly PerksManager perksManager = null!;

    readonly List<LevelPresetModel> levelPresets = [];

    /// <summary>The number of the level that is being played or comes next.</summary>
    public int LevelNumber => playerDataManager.Get<LevelData>().Level;

    /// <summary>The level that was generated last, even if play has not begun yet. Null if there is none.</summary>
    public LevelModel? Model { get; private set; }

    /// <summary>The rules of the level in <see cref="Model"/> or, if there is none, of the next level.</summary>
    public LevelParametersConfig LevelParametersConfig =>
        levelTypeManager.ConfigOf(Model?.Parameters.LevelType ?? GetLevelType(LevelNumber));

    public LevelTraits Traits => LevelTraits.Of(Model?.Parameters.LevelType);

    public ChestType UpcomingChest => levelTypeManager.ConfigOf(GetLevelType(LevelNumber)).ChestType;

    public LevelPresetModel? CurrentLevelPreset { get; private set; }

    /// <summary>How many balls are in the level's presets, without the balls that they split into.</summary>
    public int LevelBallsCount { get; private set; }
    public int LevelTotalSmallBallsCount { get; private set; }
    public int LevelCoinsReward { get; private set; }

    /// <summary>The coins that an ordinary level with the current number pays on average.</summary>
    public float CurrentLevelCoins => Coins.GetLevelCoins(LevelNumber);

    /// <summary>The plan of the level's coin drops. Each key is the number of smallest balls that must be destroyed first.</summary>
    public Dictionary<int, int> BallsCoinsDict { get; private set; } = [];
    public ShuffleBag<float> ValueMultiplierShuffleBag { get; } = [];

    public int TotalRevivesCount { get; set; }
    public int TotalFreeRevivesCount { get; set; }
    public int TotalMapRevivesCount { get; set; }
    public int TotalRevivesCountOnCurrentLevel { get; set; }
    public bool IsLevelWithFreeRevive =>
        Model is { Parameters.LevelType: not LevelType.MapEvent }
        && LevelNumber < remoteConfigsManager.ProgressiveReviveConfig.FreeReviveUntilLevel;
    public bool CanReviveForFree =>
        IsLevelWithFreeRevive && TotalFreeRevivesCount < remoteConfigsManager.ProgressiveReviveConfig.FreeReviveCount;
    public bool ShowLevelDebugParams { get; set; }

    LevelCatalogue Catalogue => field ??= new(remoteConfigsManager);
    LevelCoins Coins => field ??= new(remoteConfigsManager.EconomyConfig);

    /// <summary>The level's length in smallest balls. A level without presets uses <see cref="LevelModel.TargetTotalBallSize"/>.</summary>
    int Length => LevelTotalSmallBallsCount >= 1 ? LevelTotalSmallBallsCount : Model?.TargetTotalBallSize ?? 0;

    public void Init()
    {
        var core = remoteConfigsManager.LevelCoreConfig;
        ValueMultiplierShuffleBag.Add(core.SmallBallSizeMultiplierValue, core.SmallBallSizeMultiplierCount);
        ValueMultiplierShuffleBag.Add(core.MediumBallSizeMultiplierValue, core.MediumBallSizeMultiplierCount);
        ValueMultiplierShuffleBag.Add(core.BigBallSizeMultiplierValue, core.BigBallSizeMultiplierCount);
        ValueMultiplierShuffleBag.Add(core.ExtraBigBallSizeMultiplierValue, core.ExtraBigBallSizeMultiplierCount);
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
    }

    public void GenerateLevel() => GenerateLevel(GetLevelType(LevelNumber));

    public void GenerateLevel(LevelType levelType)
    {
        var parameters = levelTypeManager.ParametersOf(LevelNumber, levelType);
        LevelTotalSmallBallsCount = 0;
        dropManager.ResetForNewLevel();
        levelResourceManager.ResetForNewLevel();
        Model = CreateModel(parameters);
        SetPresets(DrawPresets(LevelNumber, parameters));
        LevelCoinsReward = Coins.DrawReward(LevelNumber);
        BallsCoinsDict = Coins.Plan(LevelNumber, levelType, LevelCoinsReward, Length);
    }

    public void Clear() => Model = null;

    /// <summary>Goes on to the next preset. Called when the current preset has sent its last ball.</summary>
    public void ChangePreset()
    {
        levelPresets.Remove(CurrentLevelPreset!);
        if (levelPresets.Count == 0)
            ballSpawnManager.SetLastBalls();
        else
            OpenFirstPreset();
    }

    public void CompleteLevel()
    {
        if (gameStateManager.ActiveState is GameState.GameOver or GameState.LevelComplete)
            return;
        // One write saves the new level number and the chest that the player is owed, so a crash can't lose only one of them.
        using var oneWrite = playerDataManager.SaveTogether();
        ballSpawnManager.ClearBalls();
        if (Model?.Parameters.LevelType != LevelType.MapEvent)
            RaiseLevelNumber();
        gameStateManager.ChangeGameState(GameState.LevelComplete);
    }

    /// <summary>How much of the level is done, from 0 to <paramref name="multiplier"/>.</summary>
    public float GetLevelPercentPassed(float multiplier) =>
        Model switch
        {
            null => 0,
            _ when Model.Parameters.LevelType.IsBoss() => Mathf.InverseLerp(Model.InitialBossHealth, 0, Model.CurrentBossHealth)
                * multiplier,
            _ => Length < 1 ? 0 : (float)Model.BlastedBallCount / Length * multiplier,
        };

    /// <summary>The strength of the balls that are still to come.</summary>
    public float GetPresetsSum() => 1 + SumOf(levelPresets);

    /// <summary>The strength of this level and of the next <paramref name="levelsAmount"/> levels together.</summary>
    public float GetPresetsSum(int levelsAmount) => Enumerable.Range(LevelNumber, Math.Max(0, levelsAmount + 1)).Sum(GetPresetsSumOnLevel);

    /// <summary>Each call draws the balls' hit points at random again, so the result varies.</summary>
    internal float GetPresetsSumOnLevel(int level) => SumOf(DrawPresets(level, levelTypeManager.ParametersOf(level, GetLevelType(level))));

    public float GetPresetsMaxBallValue() => levelPresets.SelectMany(preset => preset.BallValues).Append(1).Max();

    public LevelType GetLevelType(int levelNumber) => levelTypeManager.TypeOf(levelNumber);

    public float GetFinalCapacityGrowthDivider(int level, LevelType levelType) => levelTypeManager.GrowthDividerOf(level, levelType);

    internal LevelParams? GetLevelParams(int level) => Catalogue.OrdinaryRowOf(level);

    public LevelParams? GetLevelParams(int level, LevelParameters parameters) => Catalogue.RowOf(level, parameters);

    public bool IsUpcomingLevelHard() => levelTypeManager.ConfigOf(GetLevelType(LevelNumber)).IsHardLevel;

    public bool IsUpcomingLevelWithReward() => UpcomingChest != ChestType.None;

    public int GetLastNormalLevelNumber() => levelTypeManager.LastOrdinaryLevel(LevelNumber);

    public double CalculateLevelMaxDamage(int level) => Catalogue.EstimateDamage(level);

    public double CalculateLevelMaxKill(int level) => Catalogue.EstimateKills(level);

    static float SumOf(List<LevelPresetModel> presets) =>
        presets.Sum(preset => preset.Config.Power * preset.BallValues.Sum(value => (float)value));

    /// <summary>How much tougher the balls are for the player's perks. Where perks rest, they don't count.</summary>
    float PerkMultiplierOf(LevelParameters parameters) => parameters.UsePerks ? perksManager.GetActivePerksBallValueMultiplier() : 1;

    LevelModel CreateModel(LevelParameters parameters)
    {
        var upgrades = levelDifficultyManager.GetUpgradesForCurrentDifficulty();
        var (fireSpeed, firePower) = remoteConfigsManager.LevelDifficultyConfig.Enabled
            ? (upgrades + remoteConfigsManager.GameCoreConfig.CannonStartFireSpeed, upgrades)
            : (playerStatsManager.GetPlayerFireSpeed(), int.CreateSaturating(statManager.GetStat(StatType.FirePowerAtLevelComplete)));
        var ability = playerStatsManager.GetAbilityMultiplier();
        return LevelModelFactory.Create(
            LevelNumber,
            parameters,
            fireSpeed,
            firePower,
            ability,
            remoteConfigsManager.LevelCoreConfig,
            PerkMultiplierOf(parameters)
        );
    }

    List<LevelPresetModel> DrawPresets(int level, LevelParameters parameters)
    {
        var presets = Catalogue.PickPresets(level, parameters);
        var (values, positions) = ballCalculator.GetPresetsBallValuesPositions(
            level,
            presets,
            PerkMultiplierOf(parameters),
            parameters.FinalCapacityGrowthDivider
        );
        for (var i = 0; i < presets.Count; i++)
        {
            presets[i].BallValues = values[i];
            presets[i].BallPositions = positions[i];
        }
        return presets;
    }

    void SetPresets(List<LevelPresetModel> presets)
    {
        levelPresets.Clear();
        levelPresets.AddRange(presets);
        var entries = presets.SelectMany(preset => preset.Config.BallTypes).ToList();
        LevelBallsCount = entries.Sum(entry => entry.BallCount);
        LevelTotalSmallBallsCount = entries.Sum(entry => ballSpawnManager.GetSmallBallsCount(entry.BallId) * entry.BallCount);
        OpenFirstPreset();
    }

    void OpenFirstPreset()
    {
        CurrentLevelPreset = levelPresets.FirstOrDefault();
        if (CurrentLevelPreset is { } preset)
            preset.BallIds =
            [
                .. preset.Config.BallTypes.SelectMany(entry => Enumerable.Repeat(entry.BallId, Math.Max(0, entry.BallCount))),
            ];
    }

    void RaiseLevelNumber()
    {
        var level = ++playerDataManager.Get<LevelData>().Level;
        rewardManager.ClearQuickRewardData();
        playerDataManager.Save<LevelData>();
        signalHub.Get<LevelCompleteSignal>().Dispatch(level - 1, level);
        statManager.SetStat(StatType.FirePowerAtLevelComplete, playerStatsManager.GetPlayerAttack());
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        if (next == GameState.Waiting)
        {
            TotalRevivesCount = (int)statManager.GetStat(StatType.RevivesCountCurrent);
            TotalFreeRevivesCount = (int)statManager.GetStat(StatType.RevivesFreeCountCurrent);
        }
        if (next == GameState.StartPlay && Model?.Parameters.LevelType == LevelType.MapEvent)
            TotalMapRevivesCount = 0;
        if (next is GameState.SecondChance or GameState.GameOver)
            ForgetRun();
        if (next is GameState.GameOver or GameState.LevelComplete)
            ForgetLevelRevives();
    }

    /// <summary>Called even if a revive is still possible, so that nobody can keep a run by closing the game.</summary>
    void ForgetRun()
    {
        if (Model != null && LevelParametersConfig.CanResetRevivesCounter)
            statManager.ResetStat(StatType.RevivesCountCurrent);
        statManager.ResetStat(StatType.CollectedCoinsBeforeDie);
        statManager.ResetStat(StatType.BonusCollectedGemsBeforeDie);
        statManager.ResetStat(StatType.CollectedPiggyCoinsBeforeDie);
    }

    void ForgetLevelRevives()
    {
        TotalRevivesCountOnCurrentLevel = 0;
        if (IsLevelWithFreeRevive)
            statManager.ResetStat(StatType.RevivesFreeCountCurrent);
    }
}
