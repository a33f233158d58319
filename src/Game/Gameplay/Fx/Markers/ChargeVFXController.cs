using Tumbrix.Gameplay.Abilities;

namespace Tumbrix.Gameplay.Fx.Markers;

/// <summary>The glow of a charged ability, with one look for each kind.</summary>
public sealed class ChargeVFXController : Component
{
    public Dictionary<ChargeAbilityEffectType, SceneObject> ChargedEffects = [];

    public void EnableEffect(ChargeAbilityEffectType chargeAbilityEffectType)
    {
        foreach (var (type, look) in ChargedEffects)
            look.IsActive = type == chargeAbilityEffectType;
    }
}
