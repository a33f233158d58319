using Tumbrix.Gameplay.Balls.Modifiers;

namespace Tumbrix.Gameplay.Weapons;

/// <summary>The double-damage booster, as weapons see it.</summary>
static class DamageBoost
{
    extension(ExtraDamageManager extraDamageManager)
    {
        public bool IsBoosted => extraDamageManager.HasMultiplier("Booster");
    }
}
