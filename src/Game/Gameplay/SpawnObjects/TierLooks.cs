namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>A projectile's looks: one for each tier, and one for extra damage. One look is shown at a time.</summary>
/// <param name="byTier">The last look also serves all higher tiers.</param>
public sealed class TierLooks(SceneObject[] byTier, SceneObject extraDamageView)
{
    internal SceneObject Show(int tier, bool isExtraDamage)
    {
        var shown = isExtraDamage ? extraDamageView : byTier[Math.Clamp(tier, 0, byTier.Length - 1)];
        foreach (var look in byTier)
            look.IsActive = look == shown;
        extraDamageView.IsActive = isExtraDamage;
        return shown;
    }
}
