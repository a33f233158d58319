/*
 * Keeps at most one glow in underEffect, borrowed from FxManager. Each Enable method gives back
 * the held glow through its matching Push method, then stores and places the new one, so repeated
 * calls don't pile up glows.
 */
namespace Tumbrix.Gameplay.Fx.Markers;

/// <summary>Shows the glow under the gauge of a charged ultimate.</summary>
[Unused("only UltimateChargeView has one")]
public sealed class UltimateUnderVFXController : Component
{
    public float ChargedEffectScale = 100;

    [Inject]
    readonly FxManager fxManager = null!;

    SceneObject? underEffect;

    public void EnableLaserUnderEffect()
    {
        PushLaserUnderEffect();
        Hold(fxManager.AddLaserUnderChargeFx(Transform));
    }

    public void EnableBfgUnderEffect()
    {
        PushBfgUnderEffect();
        Hold(fxManager.AddBfgUnderChargeFx(Transform));
    }

    public void PushLaserUnderEffect()
    {
        fxManager.PushLaserUnderChargeFx(underEffect);
        underEffect = null;
    }

    public void PushBfgUnderEffect()
    {
        fxManager.PushBfgUnderChargeFx(underEffect);
        underEffect = null;
    }

    /// <summary>
    /// A null effect empties the slot and skips the placement. The scale and position are local, so
    /// the glow sits at its parent's origin and grows with the parent.
    /// </summary>
    void Hold(SceneObject? effect)
    {
        underEffect = effect;
        effect?.Transform.LocalScale = new(ChargedEffectScale);
        effect?.Transform.LocalPosition = Vector3.Zero;
    }
}
