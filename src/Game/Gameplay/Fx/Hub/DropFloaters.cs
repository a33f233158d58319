using System.Globalization;

namespace Tumbrix.Gameplay.Fx.Hub;

/// <summary>The words that tell what a collected drop was.</summary>
sealed class DropFloaters(PlainFxPools plainPools, DamageFloaters floaters)
{
    [Inject]
    readonly EnumMappings enumMappings = null!;

    [Inject]
    readonly LevelDropTypeCollection levelDropTypeCollection = null!;

    [Inject]
    readonly PerksUIDatabase perksUIDatabase = null!;

    [Inject]
    readonly PerksManager perksManager = null!;

    public void OnDropCollected(ADrop drop)
    {
        var (id, text, color) = drop switch
        {
            CoinDrop => (FxEnum.FloaterFxPrefab, $"${AmountOf(drop)}", Color.Yellow),
            DiamondDrop => (FxEnum.FloaterFxPrefab, $"+{AmountOf(drop)}", Color.Red),
            MapMetalDrop => (FxEnum.MetalFxPrefab, $"+{AmountOf(drop)}", Color.Blue),
            PowerUpDrop { PowerUpType: PowerUpType.Freeze } => (FxEnum.FloaterFxPrefab, Shouted("FREEZE"), Color.Red),
            PowerUpDrop { PowerUpType: PowerUpType.GhostCannon } => (FxEnum.FloaterFxPrefab, Shouted("GHOST"), Color.Red),
            _ => (FxEnum.None, "", Color.Clear),
        };
        if (plainPools.Pop(id, drop.Transform.Position)?.Get<FloaterFxComponent>() is not { } floater)
            return;
        (floater.Text.Value, floater.EndColor) = (text, color);
        floater.Init();
    }

    public void CreateCustomFloaterFx(Vector3 position, BasePerkData perk)
    {
        if (perksUIDatabase.GetPerkUISettings(perk.Type) is not { } settings)
            return;
        float bonus = perksManager.GetPerkBonus(perk) * (settings.ViewType == ViewValueType.Percent ? 100 : 1);
        string amount = bonus.ToString("0.##", CultureInfo.InvariantCulture);
        floaters.CreateFloaterCustom(position.XY, Localization.Format(settings.LocalizationDescription, amount));
    }

    public void CreateCustomFloaterFx<T>(Vector3 position, T value)
        where T : struct, Enum
    {
        if (enumMappings.GetMapping(value) is { LevelDropType: not LevelDropType.None } thing && KeyOf(thing) is { } key)
            floaters.CreateFloaterCustom(position.XY, Localization.GetTranslation(key));
    }

    static long AmountOf(ADrop drop) => (long)Math.Round((double)drop.DropData.Value);

    static string Shouted(string key) => Localization.GetTranslation(key).ToUpperInvariant();

    string? KeyOf(MultiEnumMappingEntry thing) =>
        levelDropTypeCollection.GetInfo(thing.LevelDropType) is not { } info ? null
        : thing.PerkType != PerkType.None
            ? perksUIDatabase.GetPerkUISettings(thing.PerkType)?.LocalizationDescription ?? info.TranslationKey
        : LocalizationKeys.ABILITY_VALUES.TryGetValue(thing.AbilityType, out string? ability) ? ability
        : thing.WeaponType != WeaponType.None ? null
        : LocalizationKeys.ULTIMATE_VALUES.GetValueOrDefault((int)thing.UltimateType) ?? info.TranslationKey;
}
