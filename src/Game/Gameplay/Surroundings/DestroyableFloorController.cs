namespace Tumbrix.Gameplay.Surroundings;

/// <summary>Runs the levels that are played on a bridge.</summary>
[NotYet("There is no bridge.")]
public sealed class DestroyableFloorController
{
    public bool IsBridgeLevel => false;
    public bool IsBridgeAndHpLevel => false;

    /// <summary>The bridge of the landscape that stands now, if it has one.</summary>
    public FloorController? Floor => null;

    public bool IsLevelWithBridge(LevelType levelType) => false;
}
