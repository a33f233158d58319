using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Modes.Bridge;

/// <summary>Previews a defence's figures before an upgrade.</summary>
[NotYet("There is no bridge to defend.")]
public sealed class DefencesUpgradeStatUpdater
{
    public string GetBridgeHpDelta(AItemConfig? config) => "+0";
}
