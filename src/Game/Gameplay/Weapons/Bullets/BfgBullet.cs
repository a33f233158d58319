/*
 * Dresses a pooled bullet in effects borrowed from FxManager. OnFired runs at the end of each
 * Init, fetches the effects and follows the wishes in the first one's BfgVFXController. Destroy
 * hands both back and forgets them before the base class ends the bullet, so the next shot starts
 * without any.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Markers;

namespace Tumbrix.Gameplay.Weapons.Bullets;

/// <summary>The big ball that an ultimate's gun fires.</summary>
sealed class BfgBullet : BaseBullet
{
    public FxEnum FxEnum;
    public FxEnum FxEnumShoot;

    [Inject]
    readonly FxManager fxManager = null!;

    SceneObject? bulletEffect;
    SceneObject? bulletShootEffect;

    public override void Destroy(BulletDestroyReason reason)
    {
        fxManager.PushBfgVFXByEnum(FxEnum, bulletEffect);
        fxManager.PushBfgVFXByEnum(FxEnumShoot, bulletShootEffect);
        bulletEffect = bulletShootEffect = null;
        base.Destroy(reason);
    }

    protected override void OnFired()
    {
        bulletEffect = fxManager.GetBfgVFXByEnum(FxEnum);
        var wishes = bulletEffect?.Get<BfgVFXController>();
        // The parent comes first, because the local position below is relative to it.
        bulletEffect?.Transform.SetParent(Transform);
        bulletEffect?.Transform.LocalPosition = wishes is { UseCustomPosition: true } ? wishes.CustomPosition : default;
        if (wishes is null)
            return;

        if (wishes.DisableOldSprite)
            Look.Object.IsActive = false;
        if (wishes.UseNewShootEffect)
        {
            bulletShootEffect = fxManager.GetBfgVFXByEnum(FxEnumShoot);
            // This effect gets no parent here, so it doesn't follow the bullet as it flies off.
            bulletShootEffect?.Transform.Position =
                Transform.Position + (wishes.UseCustomPositionForNewEffect ? wishes.CustomPositionNewEffect : default);
        }
        // A reused trail would otherwise draw a streak from its last place to this one.
        foreach (var trail in wishes.TrailRenderers)
            trail.Clear();
    }
}
