/*
 * Builds the shock wave's object: a controller on the root and two sleeping arc colliders below
 * it, which the controller wakes one after the other and scales up. The effect tables filled here
 * hold one entry for each tier, in tier order.
 */
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Gameplay.SpawnObjects;
using static Tumbrix.Gameplay.Abilities.ChargeAbilityEffectType;
using static Tumbrix.Gameplay.Fx.FxEnum;

namespace Tumbrix.Gameplay.Abilities.ShockWaves;

[Templates]
static class ShockWaveTemplates
{
    const int Corners = 8;

    /// <summary>The arc of the wave in degrees. A whole ring would reach every ball, wherever the cannon stands.</summary>
    const float Spread = 66;

    /// <summary>The radius of the arc at scale 1.</summary>
    const float Radius = 0.46f;

    [Address("Abilities/ShockWave")]
    public static ShockWaveController ShockWave(SceneObject root)
    {
        root.Layer = Layers.ShockWave;
        var wave = root.Add<ShockWaveController>();
        wave.FirstCollider = Ring(root.Child("First"));
        wave.SecondCollider = Ring(root.Child("Second"));
        wave.ScaleSpeed = 17;
        wave.FxEnums = [FxGravityRayLevel1_2, FxGravityRayLevel1_2, FxGravityRayLevel3, FxGravityRayLevel4_5, FxGravityRayLevel4_5];
        wave.ChargeAbilityEffectsTypes = [GravityRay1, GravityRay1, GravityRay2, GravityRay3, GravityRay3];
        wave.HapticSequence = root.Add<HapticsSequence>();
        wave.HapticSequence.DefaultHaptics = wave.HapticSequence.AlternativeHaptics = [new HapticConstantParams(0.7f, 0.3f, 0.3f)];
        return wave;
    }

    /// <summary>
    /// Nine points make eight straight edges, centred on straight up: i = 0 gives 57 degrees, i = 4
    /// gives 90 and i = 8 gives 123. The cast keeps i / Corners from being a whole-number division.
    /// </summary>
    static EdgeCollider Ring(SceneObject root) =>
        root.Asleep()
            .Add<EdgeCollider>(edge =>
                edge.Points = [
                    .. Enumerable.Range(0, Corners + 1).Select(i => Vector2.FromAngle(90 + Spread * ((float)i / Corners - 0.5f)) * Radius),
                ]
            );
}
