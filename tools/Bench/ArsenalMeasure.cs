/*
 * Puts each outfit into a crowded staged level and yields two figures for it, the bytes and the
 * sorts of an average frame. The level gets Equip as a callback, which sets the level number, the
 * items and the perks, while the KeepUsingItems coroutine sets off abilities. Take is lazy, so an
 * outfit is staged only when the caller asks for its first figure.
 */
using Tumbrix.Autoplay;
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Meta.Items;
using static Tumbrix.Gameplay.Perks.PerkType;

namespace Tumbrix.Bench;

/// <summary>Measures the frames of a full level with ten perks, and with items of the last tier that are used very often.</summary>
sealed class ArsenalMeasure : IMeasure
{
    const int Level = 200;

    /// <summary>
    /// At this value, about ten balls burst in a second. At a lower value, the plasma would burst more balls than a level has.
    /// </summary>
    const long BallValue = 200_000;
    const float SecondsBetweenAbilities = 8;

    /// <summary>
    /// The first item of a row names its two figures, so no two rows may start with the same item.
    /// </summary>
    static readonly string[][] Outfits =
    [
        ["cannon", "turret", "laser", "twins"],
        ["shotgun", "shockwave", "plasma", "merger"],
        ["saw", "barrier", "laser", "miner"],
        ["boomerang", "turret", "plasma", "twins"],
    ];

    static readonly PerkType[] Perks =
    [
        CriticalDamageChance,
        ExtraDamage,
        BiggerBullets,
        ExtraCannon,
        PerkType.Missile,
        SpikedFloor,
        FlameMissile,
        FlameUpgrade,
        FrostMissile,
        ChainLightningMissile,
    ];

    static DiContainer Game => ProjectContext.Container;

    public IEnumerable<Figure> Take()
    {
        foreach (string[] outfit in Outfits)
        {
            var level = new StagedLevel(balls: 60, bullets: 300, drops: 100, () => Equip(outfit)) { BallValue = BallValue };
            App.Start(KeepUsingItems());
            var frames = LevelMeasure.Several(level, new Compositor(new Nowhere()).Draw);
            yield return new($"equipped-{outfit[0]}-frame-bytes", Meter.Bytes(frames) / LevelMeasure.Frames, 4 * 1024);
            yield return new($"equipped-{outfit[0]}-frame-sorts", Meter.Sorts(frames) / LevelMeasure.Frames, 2.5);
        }
    }

    static void Equip(string[] outfit)
    {
        new Chooser().Start();
        Game.Get<PlayerDataManager>().Get<LevelData>().Level = Level;
        // Level 200 is a point of the power curve, so each item gets exactly 247.
        foreach (string item in outfit)
            Armoury.Equip(item, AItem.MaxLevel, PowerHeadStart.PowerAt(Level));
        var config = Game.Get<RemoteConfigsManager>().PerksConfig;
        foreach (var type in Perks)
        {
            // A perk comes at the first rarity that its config lists. A refusal stops the
            // measurement, since the figures would otherwise describe a lighter level.
            if (!Game.Get<PerksManager>().TryAddPerks([new() { Type = type, Rarity = config.Of(type).BonusSettings[0].Rarity }]))
                throw new InvalidOperationException($"The perk {type} was refused.");
        }
    }

    /// <summary>
    /// Never ends by itself. Abilities start at 0, 8, 16 and 24 s, and the ultimate's charge is
    /// filled just before every second start, here at 8 and 24 s.
    /// </summary>
    static IEnumerator<Wait> KeepUsingItems()
    {
        while (true)
        {
            Game.Get<AbilityManager>().StartCurrentChargeAbilities();
            yield return Wait.Seconds(SecondsBetweenAbilities);
            Game.Get<UltimateManager>().Controller!.Charge.SetFull();
            Game.Get<AbilityManager>().StartCurrentChargeAbilities();
            yield return Wait.Seconds(SecondsBetweenAbilities);
        }
    }
}
