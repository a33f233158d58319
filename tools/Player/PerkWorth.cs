using Tumbrix.Autoplay;
using Tumbrix.Gameplay.Boosters;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Player;

/// <summary>Measures how much faster ordinary levels are cleared with a perk or a booster.</summary>
static class PerkWorth
{
    const int Level = 41;
    const int Levels = 24;

    /// <summary>Perks that protect the player. They are not measured.</summary>
    static readonly PerkType[] Protective = [PerkType.SmallCannon, PerkType.InvulnerabilityForLevels, PerkType.FrostDuration];

    static readonly Dictionary<string, double> paces = [];

    static IEnumerable<BoostersType> Boosters =>
        [
            BoostersType.FastCharge,
            BoostersType.ExtraCannon,
            BoostersType.DoubleDamage,
            BoostersType.DestroyExplosion,
            BoostersType.HuntersMark,
        ];

    /// <summary>Measures the perks and boosters that the words select. False if a word is unknown or a perk misses its target.</summary>
    public static bool Report(string[] words)
    {
        Words asked = new(words);
        var kinds = Enum.GetValues<PerkType>().Except([PerkType.None, .. Protective]).ToList();
        if (!asked.AllMatch([.. kinds.Select(kind => $"{kind}"), .. Boosters.Select(NameOf)]))
            return false;
        NewGame.Start(seed: 0, Skill.Middling);
        var config = RemoteConfigs.GetItemOrDefault<PerksConfig>();
        bool holds = true;
        foreach (var kind in kinds.Where(kind => asked.AskFor($"{kind}")))
        foreach (var row in config.Of(kind).BonusSettings.Where(row => row.Rarity <= PerkRarity.Rare))
        {
            var basis = Needs(row, config).ToArray();
            double gain = (Pace([.. basis, new() { Type = kind, Rarity = row.Rarity }]) - Pace(basis)) / Pace([]);
            // A perk that ends after a few levels is meant to be twice as strong.
            double worth = WorthOf(row.Rarity) * (row.Levels > 0 ? 2 : 1);
            var verdict = new Verdict($"{kind}, {row.Rarity}, %", 100 * gain, Math.Round(worth * 2 / 3, 1), Math.Round(worth * 4 / 3, 1));
            Console.WriteLine(verdict);
            holds &= verdict.Holds;
        }

        foreach (var booster in Boosters.Where(booster => asked.AskFor(NameOf(booster))))
        {
            bool needsItems = booster == BoostersType.FastCharge;
            Console.WriteLine($"booster {booster}: {Pace([], booster, needsItems) / Pace([], default, needsItems) - 1:+0%;-0%}");
        }
        return holds;
    }

    static string NameOf(BoostersType booster) => $"Booster{booster}";

    static double WorthOf(PerkRarity rarity) =>
        rarity switch
        {
            PerkRarity.Common => 10,
            PerkRarity.Uncommon => 20,
            _ => 35,
        };

    static T Get<T>() => ProjectContext.Container.Get<T>();

    /// <summary>Returns perks that meet the requirements of the row.</summary>
    static IEnumerable<BasePerkData> Needs(BasePerkConfig.BonusData row, PerksConfig config) =>
        from requirement in row.Requirements ?? []
        where requirement.IsMetBy(0) == false
        let kind = Enum.Parse<PerkType>(requirement.BonusType.ToString())
        select new BasePerkData
        {
            Type = kind,
            Rarity = config.Of(kind).BonusSettings.First(each => requirement.IsMetBy(each.BonusValue) == true).Rarity,
        };

    /// <summary>The hit points cleared per second. Time without a ball on the field doesn't count.</summary>
    static double Pace(BasePerkData[] perks, BoostersType booster = BoostersType.None, bool carriesItems = false)
    {
        string key = $"{string.Join(' ', perks.AsEnumerable())} {booster} {carriesItems}";
        if (paces.TryGetValue(key, out double known))
            return known;

        var track = new TestTrack(Level);
        foreach (var weapon in (WeaponType[])[WeaponType.Shotgun, WeaponType.Boomerang, WeaponType.Saw])
            LendWeapon(weapon);
        var played = Enumerable.Range(0, Levels).Select(seed => track.Play(seed, () => Equip(perks, carriesItems), booster)).ToList();
        return paces[key] = played.Sum(level => level.HitPoints) / played.Sum(level => level.Seconds);
    }

    /// <summary>Gives the player a weapon for the extra cannon, with the power that is usual at this level.</summary>
    static void LendWeapon(WeaponType weapon)
    {
        if (!Get<ItemsManager>().HasItemByWeaponID((int)weapon))
            Get<ItemsManager>().AddWeaponItem((int)weapon);
        var power = Get<EnumMappings>().GetMapping(weapon)!.UpgradeType;
        Get<PlayerDataManager>().Get<UpgradeData>().Set(power, PowerHeadStart.PowerAt(Level));
    }

    static void Equip(BasePerkData[] perks, bool carriesItems)
    {
        Get<PerksManager>().TryAddPerks([.. perks.Select(perk => new PerkData { Type = perk.Type, Rarity = perk.Rarity })]);
        foreach (string item in carriesItems ? ["barrier", "laser"] : (string[])[])
            Armoury.Equip(item, tier: 1, PowerHeadStart.PowerAt(Level));
    }
}
