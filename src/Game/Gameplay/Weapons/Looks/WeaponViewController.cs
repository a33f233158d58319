/*
 * Keeps the mounted weapon view in step with the cannon's destruction and return. LookController
 * does the mounting, using the holder, address and ultimate hook supplied here. Two signals,
 * subscribed to on creation, stop the view before an explosion and set it going again on restore.
 */
namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>Shows the weapon on a cannon.</summary>
public sealed class WeaponViewController : LookController<AWeaponView>
{
    [Given]
    public Transform WeaponParent = null!;

    public IWeaponView? CurrentWeapon => Current;
    protected override Transform Holder => WeaponParent;

    protected override void OnCreate()
    {
        base.OnCreate();
        SignalHub.Get<BeforeCannonExplodeSignal>().AddListener(OnBeforeCannonExploded, this);
        SignalHub.Get<CannonRestoreSignal>().AddListener(OnCannonRestored, this);
    }

    internal void SetCurrentWeapon(string id, bool immediate, Action? callback) => SetCurrent(id, immediate, callback);

    public void SetDoubleDamageView() => (Current as BaseWeaponView)?.SetDoubleDamageView();

    public void SetRegularDamageView()
    {
        // Double damage is applied to the current view alone, but a view may since have stopped
        // being current, so the regular and ultimate views are reset too. OfType skips nulls and
        // views of other types.
        foreach (var view in new[] { Current, NonUltimate, Ultimate }.OfType<BaseWeaponView>())
            view.SetRegularDamageView();
    }

    protected override string AddressIn(WeaponPrefabInfo info) => info.WeaponPrefab;

    protected override void InitUltimateView(IMainWeaponController weapon) => weapon.InitUltimateWeaponView(this);

    protected override void OnMounted(AWeaponView look)
    {
        look.IsAnimatorEnabled = true;
        if (look is BaseWeaponView view)
            Explosion?.SetFxDestroyEnum(view.DestroyFxEnum);
    }

    protected override void OnRestore()
    {
        base.OnRestore();
        Current?.IsAnimatorEnabled = true;
    }

    void OnBeforeCannonExploded()
    {
        // A view that cannot explode keeps its animator running, yet its listed parts are still
        // hidden below.
        if (Current is BaseWeaponView { CanExplode: true } view)
            view.IsAnimatorEnabled = false;
        SetExplodeDisabledParts(isActive: false);
    }

    void OnCannonRestored()
    {
        Current?.IsAnimatorEnabled = true;
        SetExplodeDisabledParts(isActive: true);
    }

    void SetExplodeDisabledParts(bool isActive)
    {
        foreach (var part in Current?.ExplodeDisabledParts ?? [])
            part.IsActive = isActive;
    }
}
