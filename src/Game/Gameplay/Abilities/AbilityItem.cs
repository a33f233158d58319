/*
 * Ties an owned ability to its configuration: Init of the generic class fetches TConfig and stores
 * it in BaseConfig, from which Config reads it, giving null if BaseConfig holds no ability
 * configuration.
 */
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Abilities;

/// <summary>An owned ability.</summary>
public abstract class AbilityItem(AbilityType type) : AItem(new AbilityData { AbilityType = type })
{
    public override ItemType ItemType => ItemType.Ability;
    public AbilityType Type => type;
    public AAbilityConfig? Config => BaseConfig as AAbilityConfig;
}

public abstract class AbilityItem<TConfig>(AbilityType type) : AbilityItem(type)
    where TConfig : AAbilityConfig, new()
{
    public override void Init() => BaseConfig = RemoteConfigs.GetItemOrDefault<TConfig>();
}
