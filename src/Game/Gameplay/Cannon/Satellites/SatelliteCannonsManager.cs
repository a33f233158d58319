/*
 * Holds the number of satellites wanted beside the list of those that exist, and asks
 * CannonManager to act when the two differ. The increase and decrease methods change the wanted
 * number first and then compare it with the list, which itself changes only through
 * AddSatelliteCannon and RemoveSatelliteCannon. Init also arranges one satellite for the purchase,
 * but waits for a pending intro to finish.
 */
using Tumbrix.Core.Intro;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Purchases;

namespace Tumbrix.Gameplay.Cannon.Satellites;

/// <summary>Adds and removes satellites, so that there are as many as boosters, perks and a purchase ask for.</summary>
public sealed class SatelliteCannonsManager : IInitializable
{
    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly InitialIntroCutSceneManager? initialIntroCutSceneManager;

    readonly List<CannonController> satelliteCannonControllers = [];
    SatelliteCannonProperties? satellitePropertiesByDefault;
    /// <summary>
    /// Keeps the purchase from adding a second satellite when its signal is raised again.
    /// </summary>
    bool hasBoughtCannon;

    /// <summary>How many satellites are wanted.</summary>
    internal int SatelliteCannonCount { get; private set; }

    bool WantsBoughtCannon =>
        playerDataManager.Get<PurchaseData>().ExtraCannonEveryLevel
        && playerDataManager.Get<SettingsData>().Get(SettingsType.ExtraCannonOnLevelStart);

    public void Init()
    {
        // Without an intro manager the comparison with true is false, so watching starts at once.
        if (initialIntroCutSceneManager?.IsPendingIntro == true)
            signalHub.Get<InitialIntroFinished>().AddListener(WatchPurchase);
        else
            WatchPurchase();
    }

    public void IncreaseSatelliteCannonCount(int count) => IncreaseSatelliteCannonCount(GetPropertiesByDefault(), count);

    public void IncreaseSatelliteCannonCount(SatelliteCannonProperties satelliteProperties, int count)
    {
        SatelliteCannonCount += count;
        // With 3 wanted and 2 existing the gap is 1; at 0 or below, nothing is created.
        if (GetSatelliteCannonCreateCount() > 0)
            cannonManager.CreateSatelliteCannons(satelliteProperties, force: false);
    }

    public void DecreaseSatelliteCannonCount(int count) => DecreaseSatelliteCannonCount(GetPropertiesByDefault(), count);

    public void DecreaseSatelliteCannonCount(SatelliteCannonProperties satelliteProperties, int count)
    {
        // Taking away more than is wanted stops at 0: 1 less 3 gives 0, so a later increase
        // doesn't have to make up for a negative number.
        SatelliteCannonCount = Math.Max(0, SatelliteCannonCount - count);
        if (GetSatelliteCannonRemoveCount() > 0)
            cannonManager.RemoveSatelliteCannons(satelliteProperties, force: false);
        // At 0 the bought satellite is no longer wanted either, so the next purchase check may add
        // it again.
        if (SatelliteCannonCount == 0)
            hasBoughtCannon = false;
    }

    /// <summary>
    /// Built on first use and then shared. Its fields can be written, so a change made by one
    /// caller reaches the others too.
    /// </summary>
    public SatelliteCannonProperties GetPropertiesByDefault() => satellitePropertiesByDefault ??= MakeDefaultProperties();

    public WeaponType GetWeaponTypeByDefault() =>
        remoteConfigsManager.CannonAsCharacterConfig.IsEnabled ? WeaponType.Default : WeaponType.None;

    internal int GetCurrentSatelliteCannonCount() => satelliteCannonControllers.Count;

    internal int GetSatelliteCannonCreateCount() => SatelliteCannonCount - satelliteCannonControllers.Count;

    internal int GetSatelliteCannonRemoveCount() => satelliteCannonControllers.Count - SatelliteCannonCount;

    /// <summary>
    /// The record's == runs its own Equals, so BulletScale and DamageRatio may each differ by less
    /// than 0.0001. Returns null if no satellite matches.
    /// </summary>
    internal CannonController? GetSatelliteCannonWithWeapon(SatelliteCannonProperties satelliteProperties) =>
        satelliteCannonControllers.Find(cannon => cannon.CannonModel.SatelliteProperties == satelliteProperties);

    internal void AddSatelliteCannon(CannonController cannonController) => satelliteCannonControllers.Add(cannonController);

    internal void RemoveSatelliteCannon(CannonController cannonController) => satelliteCannonControllers.Remove(cannonController);

    SatelliteCannonProperties MakeDefaultProperties()
    {
        var properties = new SatelliteCannonProperties { WeaponType = GetWeaponTypeByDefault(), LockWithMinimumTier = true };
        if (remoteConfigsManager.CannonAsCharacterConfig is { IsEnabled: true } character)
        {
            properties.BulletScale = character.SatelliteBulletScale;
            properties.DamageRatio = character.SatelliteDamageRatio;
        }
        return properties;
    }

    void WatchPurchase()
    {
        signalHub.Get<InitialIntroFinished>().RemoveListener(WatchPurchase);
        signalHub.Get<OnExtraCannonBoughtSignal>().AddListener(CheckExtraCannonBought);
        // The purchase may have been made before this listener existed, so it is checked once
        // without waiting for the signal.
        CheckExtraCannonBought();
    }

    void CheckExtraCannonBought()
    {
        if (hasBoughtCannon || !WantsBoughtCannon)
            return;
        hasBoughtCannon = true;
        IncreaseSatelliteCannonCount(1);
    }
}
