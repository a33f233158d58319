namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>The looks of a projectile, of which one is shown: its tier's, or that of double damage.</summary>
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
