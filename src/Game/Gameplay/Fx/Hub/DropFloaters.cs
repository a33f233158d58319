/*
 * Turns collected drops, perks and other rewards into floating texts. OnDropCollected sends
 * currency drops to Count, which merges quick successions into one running number per drop type,
 * and power-up drops to Show, which labels them with their name. The CreateCustomFloaterFx
 * overloads look up a localized text and hand it to DamageFloaters instead. A reward without
 * settings or a key simply shows no text.
 */
using System.Globalization;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Drops.Kinds;
using Tumbrix.Gameplay.Drops.Rules;
using Tumbrix.Gameplay.Fx.Floaters;
using Tumbrix.Gameplay.Fx.Pools;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.PowerUps;
using Tumbrix.Gameplay.Weapons;

namespace Tumbrix.Gameplay.Fx.Hub;

/// <summary>Shows the texts that tell what was collected.</summary>
sealed class DropFloaters(PlainFxPools plainPools, DamageFloaters floaters)
{
    /// <summary>For this many seconds, further drops are added to a floater's number. Then there is room for the next floater.</summary>
    const float TallySeconds = 0.25f;

    [Inject]
    readonly EnumMappings enumMappings = null!;

    [Inject]
    readonly LevelDropTypeCollection levelDropTypeCollection = null!;

    [Inject]
    readonly PerksUIDatabase perksUIDatabase = null!;

    [Inject]
    readonly PerksManager perksManager = null!;

    [Inject]
    readonly PowerUpManager powerUpManager = null!;

    /// <summary>
    /// Holds the latest tally for each drop type. An expired entry stays until the next drop of its
    /// type replaces it.
    /// </summary>
    readonly Dictionary<LevelDropType, Tally> tallies = [];

    public void OnDropCollected(ADrop drop)
    {
        if (drop is CoinDrop)
            Count(drop, FxEnum.FloaterFxPrefab, "$", Color.Yellow);
        else if (drop is DiamondDrop)
            Count(drop, FxEnum.FloaterFxPrefab, "+", Color.Red);
        else if (drop is MapMetalDrop)
            Count(drop, FxEnum.MetalFxPrefab, "+", Color.Blue);
        else if (drop is PowerUpDrop powerUp && powerUpManager.HasController(powerUp.PowerUpType))
            Show(drop, FxEnum.FloaterFxPrefab, Color.Red)?.Value = Shouted(NameOf(drop));
    }

    public void CreateCustomFloaterFx(Vector3 position, BasePerkData perk)
    {
        if (perksUIDatabase.GetPerkUISettings(perk.Type) is not { } settings)
            return;
        // Percent bonuses are stored as fractions, so 0.15 is shown as 15.
        float bonus = perksManager.GetPerkBonus(perk) * (settings.ViewType == ViewValueType.Percent ? 100 : 1);
        string amount = bonus.ToString(Constants.League.RankUpBetterThanUsersPercentFormat, CultureInfo.InvariantCulture);
        floaters.CreateFloaterCustom(position.XY, Localization.Format(settings.LocalizationDescription, amount));
    }

    public void CreateCustomFloaterFx<T>(Vector3 position, T value)
        where T : struct, Enum
    {
        if (enumMappings.GetMapping(value) is { LevelDropType: not LevelDropType.None } thing && KeyOf(thing) is { } key)
            floaters.CreateFloaterCustom(position.XY, Localization.GetTranslation(key));
    }

    /// <summary>
    /// Math.Round takes halves to the even neighbour, so 2.5 counts as 2 and 3.5 as 4.
    /// </summary>
    static long AmountOf(ADrop drop) => (long)Math.Round((double)drop.DropData.Value);

    static string Shouted(string key) => Localization.ToUpper(Localization.GetTranslation(key));

    string NameOf(ADrop drop) => levelDropTypeCollection.GetInfo(drop.DropData.LevelDropType)?.TranslationKey ?? "";

    /// <summary>Drops of one type that are collected at nearly the same time share a number, so that numbers don't overlap.</summary>
    void Count(ADrop drop, FxEnum id, string sign, Color color)
    {
        var type = drop.DropData.LevelDropType;
        // The time window runs from the first drop and is not extended by later ones. Coins worth
        // 5 at 0 s and 3 at 0.2 s turn "$5" into "$8" on one floater, while a coin at 0.3 s opens
        // a new one.
        if (!tallies.TryGetValue(type, out var tally) || Time.RealNow > tally.OpenUntil)
            tally = new(Show(drop, id, color), Sum: 0, Time.RealNow + TallySeconds);
        tallies[type] = tally = tally with { Sum = tally.Sum + AmountOf(drop) };
        // The label is null if no floater could be popped. The sum still grows, but no new floater
        // is tried until the window has passed.
        tally.Label?.Value = $"{sign}{tally.Sum}";
    }

    /// <summary>
    /// Returns the text component rather than filling it, so that Count can keep it and rewrite the
    /// number later.
    /// </summary>
    Text? Show(ADrop drop, FxEnum id, Color color)
    {
        if (plainPools.Pop(id, drop.Transform.Position)?.Get<FloaterFxComponent>() is not { } floater)
            return null;
        floater.EndColor = color;
        floater.Init();
        return floater.Text;
    }

    /// <summary>
    /// The first match wins: perk, then ability, then weapon, then ultimate. A weapon yields null
    /// and so shows no text, and a perk or ultimate without a text of its own falls back to the
    /// name of the drop type.
    /// </summary>
    string? KeyOf(MultiEnumMappingEntry thing) =>
        levelDropTypeCollection.GetInfo(thing.LevelDropType) is not { } info ? null
        : thing.PerkType != PerkType.None
            ? perksUIDatabase.GetPerkUISettings(thing.PerkType)?.LocalizationDescription ?? info.TranslationKey
        : LocalizationKeys.ABILITY_VALUES.TryGetValue(thing.AbilityType, out string? ability) ? ability
        : thing.WeaponType != WeaponType.None ? null
        : LocalizationKeys.ULTIMATE_VALUES.GetValueOrDefault((int)thing.UltimateType) ?? info.TranslationKey;

    readonly record struct Tally(Text? Label, long Sum, double OpenUntil);
}
