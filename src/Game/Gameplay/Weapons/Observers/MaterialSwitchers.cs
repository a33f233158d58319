/*
 * Swaps renderer materials when a weapon dies, gets double damage or reloads, and puts the usual
 * ones back afterwards. The death switcher is given both materials, whereas the other two remember
 * the usual one from the renderer itself.
 */
using Tumbrix.Gameplay.Boosters;

namespace Tumbrix.Gameplay.Weapons.Observers;

/// <summary>Gives pictures another material while the cannon is destroyed.</summary>
sealed class WeaponViewDeathMaterialSwitcher : WeaponViewObserver
{
    public (Renderer Renderer, Material Current, Material New)[] MaterialPairs = [];

    protected override void OnWeaponDead()
    {
        foreach (var (renderer, _, dead) in MaterialPairs)
            renderer.Material = dead;
    }

    protected override void OnWeaponRevive()
    {
        foreach (var (renderer, alive, _) in MaterialPairs)
            renderer.Material = alive;
    }
}

/// <summary>Lets a picture glow while the double-damage booster runs.</summary>
sealed class WeaponViewHotMaterialSwitcher : WeaponViewObserver
{
    [Given]
    public Renderer Target = null!;

    [Given]
    public Material HotMaterial = null!;

    [Inject]
    readonly BoostersManager boostersManager = null!;

    Material? usualMaterial;

    protected override void OnEnable()
    {
        base.OnEnable();
        // Captured only once. On a later enable the target may still wear the hot material, which
        // would then be taken for the usual one.
        usualMaterial ??= Target.Material;
        // The booster may have started or ended while this was disabled and not subscribed, so the
        // present state is asked for first.
        Switch(BoostersType.DoubleDamage, boostersManager.IsBoosterUpActive(BoostersType.DoubleDamage));
        Subscriptions.Add(SignalHub.Get<BoosterStartSignal>(), booster => Switch(booster, isHot: true));
        Subscriptions.Add(SignalHub.Get<BoosterFinishSignal>(), booster => Switch(booster, isHot: false));
    }

    void Switch(BoostersType booster, bool isHot)
    {
        // The signals report other boosters too, and those must leave the material alone.
        if (booster == BoostersType.DoubleDamage)
            Target.Material = isHot ? HotMaterial : usualMaterial!;
    }
}

/// <summary>Gives pictures another material while the magazine is refilled.</summary>
sealed class WeaponViewReloadMaterialSwitcher : WeaponViewObserver
{
    [Given]
    public Material ReloadMaterial = null!;
    public Renderer[] Renderers = [];

    Material? usualMaterial;

    protected override void OnCreate()
    {
        base.OnCreate();
        // The first renderer's material is given back to the whole list, so the renderers should
        // share one. With an empty list this is null, but Wear then has nothing to assign it to.
        usualMaterial = Renderers.FirstOrDefault()?.Material;
    }

    protected override void OnWeaponReloadStart() => Wear(ReloadMaterial);

    protected override void OnWeaponReloadFinish() => Wear(usualMaterial!);

    void Wear(Material material)
    {
        foreach (var renderer in Renderers)
            renderer.Material = material;
    }
}
