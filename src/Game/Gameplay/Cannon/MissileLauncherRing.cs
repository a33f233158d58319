/*
 * Keeps a pool of launchers around an anchor and switches on one for each missile held, as far as
 * the pool reaches. Build fills the pool and Listen ties it to the signals; Refresh and Update
 * then hide the whole pool before Show hands out the missiles again. A launcher's object tells
 * whether it holds a missile, while its sprite is switched separately when the cannon explodes and
 * comes back.
 */
using Tumbrix.Gameplay.Missiles;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Gameplay.Weapons.Looks;
using Tumbrix.Meta.Skins;

namespace Tumbrix.Gameplay.Cannon;

/// <summary>The missile launchers that circle the main cannon.</summary>
sealed class MissileLauncherRing
{
    const string LauncherAddress = "Missiles/Launcher";

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly MissileLauncherManager missileLauncherManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly WeaponsManager weaponsManager = null!;

    [Inject]
    readonly WeaponSkinsManager weaponSkinsManager = null!;

    [Inject]
    readonly WeaponsPrefabsCollection weaponsPrefabsCollection = null!;

    readonly List<MissileLauncherController> launchers = [];

    public IReadOnlyList<MissileLauncherController> All => launchers;

    /// <summary>
    /// The character view needs both its config enabled and weapon 0 active. With no active weapon
    /// the comparison with 0 is false, so the skin's look is taken.
    /// </summary>
    WeaponPrefabInfo? CurrentLook =>
        remoteConfigsManager.CannonAsCharacterConfig.IsEnabled && weaponsManager.ActiveWeapon?.WeaponData.WeaponID == 0
            ? weaponsPrefabsCollection.PrefabInfos.GetValueOrDefault(WeaponsPrefabsCollection.CharacterViewId)
            : weaponSkinsManager.CurrentSkinPrefabInfo;

    public void Listen()
    {
        signalHub.Get<MissileResetSignal>().AddListener(Hide);
        signalHub.Get<MissileUpdate>().AddListener(Update);
        signalHub.Get<BeforeCannonExplodeSignal>().AddListener(() => SetDrawn(false));
        signalHub.Get<CannonRestoreSignal>().AddListener(() => SetDrawn(true));
        signalHub.Get<SecondChanceUsedSignal>().AddListener(() => SetDrawn(true));
        signalHub.Get<ItemSkinEquippedSignal>().AddListener((_, _) => FitOrbit());
    }

    public void Build(Transform anchor)
    {
        for (int i = 0; i < missileLauncherManager.MaxMissilesCount; i++)
        {
            // A missing template adds no launcher, so the pool can be smaller than
            // MaxMissilesCount.
            if (Assets.Get<Template<MissileLauncherController>>(LauncherAddress) is { } template)
                launchers.Add(template.Copy(anchor));
        }
    }

    public void Refresh()
    {
        Hide();
        Show(missileLauncherManager.GetMissilesCount() ?? []);
        FitOrbit();
    }

    public void Update(bool missilesCountIncreased)
    {
        Hide();
        // A null or empty array leaves the ring hidden, as does a finished game, and no power-up
        // signal goes out.
        if (gameStateManager.ActiveState == GameState.GameOver || missileLauncherManager.GetMissilesCount() is not [_, ..] held)
            return;
        Show(held);
        if (missilesCountIncreased)
            signalHub.Get<ShowMissilePowerUp>().Dispatch();
    }

    public void Hide()
    {
        foreach (var launcher in launchers)
        {
            launcher.Object.IsActive = false;
            launcher.Transform.LocalPosition = Vector3.Zero;
        }
    }

    void Show((MissileType Type, int Count)[] held)
    {
        int commonAndExtra = missileLauncherManager.GetMissilesCount(MissileType.Common | MissileType.Extra);
        int total = missileLauncherManager.GetTotalMissilesCount();
        // Each kind is repeated by its count, so two Common and one Extra fill launchers 0, 1 and
        // 2 in that order. Zip stops at the shorter side: missiles beyond the pool get no
        // launcher, and spare launchers stay hidden.
        var missiles = held.SelectMany(kind => Enumerable.Repeat(kind.Type, kind.Count));
        foreach (var (index, (launcher, type)) in launchers.Zip(missiles).Index())
        {
            launcher.Refresh(type, index, commonAndExtra, total);
            launcher.Object.IsActive = true;
            launcher.SpriteRenderer.IsEnabled = true;
        }
    }

    /// <summary>Shows or hides the launchers' sprites.</summary>
    void SetDrawn(bool isDrawn)
    {
        int total = missileLauncherManager.GetTotalMissilesCount();
        // Only sprites below the missile total come back: with five launchers and two missiles,
        // indexes 0 and 1 are enabled.
        foreach (var (index, launcher) in launchers.Index())
            launcher.SpriteRenderer.IsEnabled = isDrawn && index < total;
    }

    void FitOrbit()
    {
        if (CurrentLook is { } look)
            launchers.ForEach(launcher => launcher.SetRadius(look.MissileOrbitRadius));
    }
}
