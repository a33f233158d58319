/*
 * Answers that the barrier deals no damage, whatever the level offset.
 */
namespace Tumbrix.Gameplay.Abilities;

/// <summary>Runs the barrier.</summary>
[NotYet("There is no barrier.")]
public class BarrierAbilityController
{
    public bool IsDealDamage() => false;

    public long GetDamage(int levelOffset) => 0;
}
