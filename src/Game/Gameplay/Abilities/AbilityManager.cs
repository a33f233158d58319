using Tumbrix.Gameplay.Boosters;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Gameplay.Abilities;

/// <summary>Knows which ability is equipped, starts abilities, and stops them when their level ends.</summary>
public sealed class AbilityManager : IInitializable
{
    [Inject]
    readonly IAbilityController[] abilityControllers = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly UpgradeManager upgradeManager = null!;

    [Inject]
    readonly BoostersManager boostersManager = null!;

    /// <summary>
    /// One entry for each time that an ability was started in this level. An entry is removed when its ability reports a timeout.
    /// </summary>
    readonly List<AbilityType> activeAbilities = [];
    List<AbilityType> currentAbilities = [];
    List<IAbilityController> currentAbilitiesControllers = [];

    /// <summary>Whether the present level allows abilities.</summary>
    public bool IsEnabled => levelManager.Model?.Parameters.UseAbilities == true;

    /// <summary>Holds the objects of abilities and drones.</summary>
    public Transform ItemsRoot { get; private set; } = null!;

    /// <summary>Whether every current ability fires by itself when the gauge is full.</summary>
    internal bool ActivatesAutomatically =>
        currentAbilities.Count > 0 && currentAbilitiesControllers.TrueForAll(controller => controller.Config.AutoActivation);

    IAbilityController? Charged =>
        IsEnabled ? currentAbilitiesControllers.Find(controller => controller.ActivateType == AbilityActivateType.Charge) : null;

    public void Init()
    {
        ItemsRoot = new SceneObject("ItemsRoot").Transform;
        foreach (var controller in abilityControllers)
            controller.LoadAndInitPrefabs(ItemsRoot);
        currentAbilities = itemsManager.GetEquippedAbilities();
        SetCurrentAbilities(ItemType.Ability);
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
        signalHub.Get<ChangeCurrentItem>().AddListener(SetCurrentAbilities);
    }

    internal void SetCurrentAbilities(ItemType itemType)
    {
        if (itemType != ItemType.Ability || !IsEnabled)
            return;
        currentAbilities = itemsManager.GetEquippedAbilities();
        currentAbilitiesControllers = [.. currentAbilities.Select(GetAbilityController).OfType<IAbilityController>()];
        signalHub.Get<AbilityChangedSignal>().Dispatch();
    }

    /// <summary>Starts an ability whether it is equipped or not, because drops can start any ability.</summary>
    public void StartAbility(AbilityType type)
    {
        if (GetAbilityController(type) is not { } controller)
            return;
        playerDataManager.Get<PlayerAbilitiesData>().TotalUsedCount++;
        playerDataManager.Save<PlayerAbilitiesData>();
        activeAbilities.Add(type);
        controller.StartAbility(onTimeout: () =>
        {
            activeAbilities.Remove(type);
            controller.StopAbility();
        });
    }

    public void StartCurrentChargeAbilities()
    {
        foreach (var controller in currentAbilitiesControllers.Where(controller => controller.ActivateType == AbilityActivateType.Charge))
            StartAbility(controller.Type);
    }

    internal void ForceStopAllAbilities() => activeAbilities.ForEach(type => GetAbilityController(type)?.StopAbility());

    internal bool IsAbilityActive(AbilityType type) => activeAbilities.Contains(type);

    public IReadOnlyList<AbilityType> GetCurrentAbilities() => currentAbilities;

    /// <summary>Null for <see cref="AbilityType.None"/> and for the laser, which is no longer an ability.</summary>
    public IAbilityController? GetAbilityController(AbilityType abilityType) =>
        Array.Find(abilityControllers, controller => controller.Type == abilityType);

    internal bool NeedCharge() => Charged is not null;

    internal float GetCurrentChargeAbilityTime() => Charged?.GetChargeTime() ?? 0;

    /// <summary>The percent that the equipped ability adds to <see cref="LevelModel.InitialPlayerPower"/>.</summary>
    public float GetCurrentAbilityBallMultiplier() => Charged?.GetCurrentTierBallValueMultiplier() ?? 0;

    public ChargeAbilityEffectType GetCurrentChargeEffectType() => Charged?.GetCurrentChargeEffectType() ?? ChargeAbilityEffectType.Default;

    /// <summary>The cannon's damage per second, regardless of its weapon.</summary>
    internal long GetDamagePerSecond()
    {
        float power = upgradeManager.GetUpgradeLevel(UpgradeType.FirePower) * 0.1f + 1;
        float speed = remoteConfigsManager.GameCoreConfig.CannonStartFireSpeed + upgradeManager.GetUpgradeLevel(UpgradeType.FireSpeed);
        bool isBoosted = boostersManager.IsBoosterUpActive(BoostersType.DoubleDamage);
        return (long)(power * speed * (isBoosted ? remoteConfigsManager.BoostersConfig.BulletDamageMultiplier : 1));
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        switch (next)
        {
            case GameState.GameOver or GameState.LevelComplete or GameState.Reload:
                ForceStopAllAbilities();
                activeAbilities.Clear();
                break;
            case GameState.StartPlay:
                SetCurrentAbilities(ItemType.Ability);
                break;
            case GameState.Playing when previous is not (GameState.Paused or GameState.SecondChance):
                currentAbilitiesControllers.ForEach(controller => controller.Refresh());
                activeAbilities.Clear();
                break;
        }
    }
}
