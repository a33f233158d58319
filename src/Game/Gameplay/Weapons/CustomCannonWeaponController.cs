/*
 * Drives a weapon from its configuration row. Init picks the row and the tier getter, SetCannon
 * supplies the cannon, RefreshView loads the look, and Arm builds one WeaponBulletSpawner per
 * barrel on that look. Arming needs both a look and the enabled state, which can come in either
 * order, so Enable and the end of RefreshView both try it. Fire and FinishFire then only switch
 * the barrels on and off. The barrels share one SpareDamage, which is reset when firing finishes.
 */
using Tumbrix.Gameplay.Balls.Modifiers;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Weapons.Configs;
using Tumbrix.Gameplay.Weapons.Looks;
using Tumbrix.Meta.Skins;

namespace Tumbrix.Gameplay.Weapons;

/// <summary>Fires a configured weapon: shows the look of its tier or skin, and starts and stops the tier's barrels together.</summary>
public sealed class CustomCannonWeaponController : IMainWeaponController
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    [Inject]
    readonly WeaponSkinsManager weaponSkinsManager = null!;

    [Inject]
    readonly WeaponsPrefabsCollection weaponsPrefabsCollection = null!;

    [Inject]
    readonly ExtraDamageManager extraDamageManager = null!;

    [Inject]
    readonly ItemSkinBonusManager itemSkinBonusManager = null!;

    readonly List<WeaponBulletSpawner> spawners = [];
    readonly SpareDamage spareDamage = new();
    Func<int> getTier = () => 0;
    (CannonModel Model, CannonFireController Host)? cannon;
    /// <summary>
    /// The look on which the present barrels are mounted. OnShown compares it with CurrentView to
    /// tell whether they must be mounted again.
    /// </summary>
    IWeaponView? armedView;
    /// <summary>
    /// Callbacks of requests whose look isn't ready yet, combined so that one finished load answers
    /// them all.
    /// </summary>
    Action? waitingForView;

    public WeaponConfig? WeaponConfig { get; private set; }
    public MultiplyCombiner DamageMultiplyCombiner { get; set; } = new();
    public IReadOnlyList<WeaponBulletSpawner> Spawners => spawners;
    internal bool IsEnabled { get; private set; }
    internal bool IsFireMuted { get; set; }
    internal IWeaponView? CurrentView => cannon?.Host.WeaponViewController.CurrentWeapon;

    public void Init(int weaponId, Func<int> getTier)
    {
        var weapons = remoteConfigsManager.WeaponsConfig;
        // An unknown id falls back to the default weapon, so WeaponConfig is not null once this
        // method returns.
        WeaponConfig = weapons.Find(weaponId)
            ?? weapons.Find((int)WeaponEnumId.Default)
            ?? throw new KeyNotFoundException($"There is neither a weapon {weaponId} nor a default weapon.");
        this.getTier = getTier;
    }

    public void SetCannon(CannonModel model, CannonFireController host) => cannon = (model, host);

    internal WeaponTierConfig? GetCurrentTierConfig()
    {
        if (WeaponConfig is null)
        {
            Log.Error("Can't get tier cause WeaponConfig is null");
            return null;
        }
        int tier = getTier();
        // A tier out of range is logged but still served: with 3 tiers, tier 5 gives index 2 and
        // tier -1 gives index 0.
        if (tier < 0 || tier >= WeaponConfig.Tiers.Length)
            Log.Error(FormattableString.Invariant($"Weapon tier exceeded config tier. WeaponID: {WeaponConfig.Id}. Tier: {tier}"));
        return WeaponConfig.TierAt(tier);
    }

    public void RefreshView(bool immediate, Action? callback)
    {
        // Without a cannon or a configuration the callback is neither called nor kept.
        if (cannon is not var (model, host) || GetCurrentTierConfig() is not { } tier)
            return;
        var (weapon, wheels) = (host.WeaponViewController, host.WheelViewController);
        // A later request cancels the load of an earlier request, but the earlier caller still waits for the callback.
        waitingForView += callback;
        // A blank id leaves nothing to load, but the tier still has to be set and the waiting
        // callers answered, so OnShown runs at once.
        string id = ViewIdOn(model, tier);
        if (string.IsNullOrWhiteSpace(id))
            OnShown();
        else
            weapon.SetCurrentWeapon(id, immediate, () => wheels.SetCurrentWheel(id, immediate, OnShown));

        void OnShown()
        {
            // The tier is read again here because it can change while the look loads.
            weapon.SetTier(getTier());
            wheels.SetTier(getTier());
            // The weapon may have been enabled before this look was ready.
            if (IsEnabled && armedView != CurrentView)
                Arm();
            // The field is cleared before the call, so a callback that requests another refresh
            // registers for the new load and isn't wiped out with the old ones.
            var waiting = waitingForView;
            waitingForView = null;
            waiting?.Invoke();
            itemSkinBonusManager.TryApplyBonuses();
        }
    }

    public void Enable()
    {
        if (IsEnabled)
            return;
        IsEnabled = true;
        spareDamage.Reset();
        // Does nothing while no look is shown; OnShown arms the weapon later, because IsEnabled is
        // already set.
        Arm();
    }

    /// <summary>Stops reloading but not firing. Call <see cref="FinishFire"/> first.</summary>
    public void Disable()
    {
        if (!IsEnabled)
            return;
        IsEnabled = false;
        // The disabled barrels stay in the list, so the next arming can still read their damage
        // ratios.
        foreach (var spawner in spawners)
            spawner.Disable();
        CurrentView?.ResetState();
    }

    public IEnumerator<Wait> Fire()
    {
        // The routine ends after one frame, but that doesn't stop the barrels; FinishFire does.
        StartFiring();
        yield return Wait.Frame;
    }

    public void FinishFire()
    {
        foreach (var spawner in spawners)
            spawner.FinishFiring();
        spareDamage.Reset();
    }

    public void InitUltimateWeaponView(WeaponViewController weaponViewController) =>
        weaponViewController.PrepareUltimate(GetCurrentTierConfig()?.ViewId);

    public void InitUltimateWheelView(WheelViewController wheelViewController) =>
        wheelViewController.PrepareUltimate(GetCurrentTierConfig()?.ViewId);

    void StartFiring()
    {
        foreach (var spawner in spawners)
            spawner.StartFiring();
    }

    /// <summary>Returns a blank id when the cannon keeps its present look.</summary>
    string ViewIdOn(CannonModel model, WeaponTierConfig tier) =>
        model.Type == CannonType.Satellite
        || !weaponSkinsManager.CanHaveSkins(WeaponConfig!.Id)
        || remoteConfigsManager.CannonAsCharacterConfig.IsEnabled
            ? tier.ViewId
        : model.Type == CannonType.Main ? weaponSkinsManager.GetSkinsProvider(WeaponConfig.Id)!.EquippedSkinId
        : "";

    /// <summary>Mounts the current tier's barrels on the current look. If the old barrels were firing, the new ones fire too.</summary>
    void Arm()
    {
        if (cannon is not var (_, host) || CurrentView is not { } view || GetCurrentTierConfig() is not { } tier)
            return;
        // Must be read before FinishFire, which stops the barrels and would lose the answer.
        bool wasFiring = spawners.Exists(spawner => spawner.IsFiring);
        FinishFire();
        armedView = view;
        view.IsAnimatorEnabled = true;
        RefreshTierDependentModules(tier, view, host);

        var launchers = cannonManager.GetMissileLaunchers().Select(Renderer? (launcher) => launcher.SpriteRenderer);
        host.CannonView.SetAdditionalRenderers(launchers.Append(view.ProjectileView));
        if (wasFiring)
            StartFiring();
    }

    void RefreshTierDependentModules(WeaponTierConfig tier, IWeaponView view, Component host)
    {
        // Damage ratios pass from old barrels to new ones by position. Going from 2 barrels to 3,
        // the third keeps the ratio it was created with.
        var damageRatios = spawners.ConvertAll(spawner => spawner.DamageRatio);
        // Barrels are disabled before the list is cleared, since afterwards Disable could no
        // longer reach them.
        spawners.ForEach(spawner => spawner.Disable());
        spawners.Clear();

        // One mount serves all barrels of the tier. Muting is passed as a function, so later
        // changes of IsFireMuted reach them, while the skin's bullet look is fixed until the next
        // arming.
        WeaponMount mount = new(
            WeaponConfig!,
            host,
            view.FireAnchor,
            DamageMultiplyCombiner,
            spareDamage,
            () => IsFireMuted,
            GetSkinCustomBulletViewId(WeaponConfig!.Id)
        );
        foreach (var (index, config) in tier.Spawners.Index())
        {
            // The main barrel gets the look in any case; further barrels get it only if the look
            // accepts several spawners.
            WeaponBulletSpawner spawner = new(index, config, mount)
            {
                CurrentView = index == 0 || view.CanBeAffectedBySeveralSpawners ? view : null,
            };
            diContainer.Fill(spawner);
            if (index < damageRatios.Count)
                spawner.SetBulletDamageRatio(damageRatios[index]);
            spawner.Enable();
            spawners.Add(spawner);
        }
    }

    /// <summary>
    /// Returns an empty string when the weapon can't have skins or the equipped skin has no entry
    /// in the collection. Otherwise the damage booster's state at this moment decides between the
    /// skin's two bullet looks.
    /// </summary>
    string GetSkinCustomBulletViewId(int weaponId)
    {
        if (
            !weaponSkinsManager.CanHaveSkins(weaponId)
            || weaponsPrefabsCollection.Find(weaponSkinsManager.GetSkinsProvider(weaponId)?.EquippedSkinId) is not { } skin
        )
            return "";
        return extraDamageManager.IsBoosted ? skin.CustomExtraDamageBulletViewId : skin.CustomBulletViewId;
    }
}
