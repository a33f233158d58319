using Tumbrix.Gameplay.Balls.Modifiers;

namespace Tumbrix.Gameplay.Weapons;

/// <summary>Tells whether the double-damage booster is running.</summary>
static class DamageBoost
{
    extension(ExtraDamageManager extraDamageManager)
    {
        public bool IsBoosted => extraDamageManager.HasMultiplier("Booster");
    }
}
