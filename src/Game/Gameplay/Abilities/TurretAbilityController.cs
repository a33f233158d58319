using Tumbrix.Gameplay.Abilities.Turrets;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Abilities;

/// <summary>The ability that sets a small cannon beside the player's.</summary>
[NotYet("No turret comes up.")]
public sealed class TurretAbilityController
{
    public AItemConfig? Config => null;

    /// <summary>The turret fires single configured bullets, not rows of plain ones.</summary>
    public bool IsNewLogic => true;
    public TurretTierConfig? CurrentTierConfig => null;
}
