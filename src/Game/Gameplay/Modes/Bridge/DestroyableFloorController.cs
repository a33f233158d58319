using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Surroundings;

namespace Tumbrix.Gameplay.Modes.Bridge;

/// <summary>Runs the levels that are played on a bridge.</summary>
[NotYet("It knows which levels have a bridge, but there is no bridge to run.")]
public sealed class DestroyableFloorController
{
    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly DefenceManager defenceManager = null!;

    public bool IsBridgeLevel =>
        levelManager.Model is { } model ? IsLevelWithBridge(model.Parameters.LevelType) : IsLevelWithBridge(levelManager.LevelNumber);

    /// <summary>Every bridge has health.</summary>
    public bool IsBridgeAndHpLevel => IsBridgeLevel;

    /// <summary>The bridge of the landscape that stands now, if it has one.</summary>
    public FloorController? Floor => null;

    /// <summary>With the bridge defence, bosses and dragons are fought on it too. A mix of types has none.</summary>
    public static bool HasBridge(LevelType levelType, bool isBridgeDefenceEnabled) =>
        levelType == LevelType.DestroyableFloor || (isBridgeDefenceEnabled && (levelType == LevelType.Dragon || levelType.IsBoss()));

    public bool IsLevelWithBridge(LevelType levelType) => HasBridge(levelType, defenceManager.IsBridgeEnabled);

    public bool IsLevelWithBridge(int level) => IsLevelWithBridge(levelManager.GetLevelType(level));

    public bool IsLevelWithBridgeAndHp(LevelType levelType) => IsLevelWithBridge(levelType);

    public bool IsLevelWithBridgeAndHp(int level) => IsLevelWithBridge(level);
}
