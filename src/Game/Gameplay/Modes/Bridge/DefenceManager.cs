namespace Tumbrix.Gameplay.Modes.Bridge;

/// <summary>The defences: items that protect the field instead of the cannon.</summary>
[NotYet("There is no bridge to defend.")]
public sealed class DefenceManager
{
    public bool IsBridgeEnabled => false;
    public IReadOnlyList<ADefenceConfig> EnabledDefencesConfigs => [];
}
