/*
 * Runs many levels in one process with random equipment, losses, revives and restarts, and checks
 * after each that nothing is left over. A round goes from Equip to PlayWithInterruptions, then
 * either restarts the game or goes through ReturnToMenu, and ends in AssertOnlyTheRunIsLeft. The
 * perks are kept from round to round, so the final checks compare the scene with the perks held at
 * that moment. The choices made here come from the one chance stream, so an added or removed draw
 * changes the rounds that follow.
 */
using System.Globalization;
using Tumbrix.Autoplay;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Boosters;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Elements;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Missiles;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.Perks.Spikes;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Revives;

namespace Tumbrix.Game.Tests.Perks;

/// <summary>Plays levels with random perks, boosters, revives and restarts. TUMBRIX_LEVELS sets the number of levels.</summary>
public sealed class PerkEnduranceTests : PerkTest
{
    /// <summary>The levels that are played first: a boss, dragons, a snake and falling blocks.</summary>
    static readonly int[] SpecialLevels = [25, 38, 43, 28];

    readonly RandomStream chance = new(15);

    [Fact]
    public void Random_perks_boosters_revives_and_restarts_log_no_error_and_leave_nothing_on_the_field()
    {
        // The default of 5 plays the four special levels and one random level. A larger number
        // adds only random ones.
        int levels = int.Parse(Environment.GetEnvironmentVariable("TUMBRIX_LEVELS") ?? "5", CultureInfo.InvariantCulture);
        Game.IsOfferedPerks = true;
        Game.Chooser.Habit = Habit.Takes;
        StartAt();
        foreach (var weapon in (WeaponType[])[WeaponType.Shotgun, WeaponType.Boomerang, WeaponType.Saw])
            Game.Get<ItemsManager>().AddWeaponItem((int)weapon);

        for (int played = 0; played < levels; played++)
        {
            Equip(played < SpecialLevels.Length ? SpecialLevels[played] : chance.Range(24, 130));
            PlayWithInterruptions();
            // About 15 percent of the rounds end in a restart, and about half of those are
            // crashes.
            if (chance.Unit() < 0.15f)
                Game.Restart(crash: chance.Unit() < 0.5f);
            else
                ReturnToMenu();
            AssertOnlyTheRunIsLeft();
        }
    }

    void Equip(int level)
    {
        var save = Game.Get<PlayerDataManager>();
        save.Get<LevelData>().Level = level;
        // Groups the armoury by kind and equips one random item from each group, so every slot is
        // filled.
        foreach (var slot in Armoury.Items.GroupBy(item => item.Value.Kind, item => item.Key))
            Armoury.Equip(slot.ElementAt(chance.Range(0, slot.Count())), tier: chance.Range(1, 3), PowerHeadStart.PowerAt(level));
        // A try that CanApply refuses is still used up, so a round may add few perks or none. At
        // 12 perks the loop stops.
        for (int tries = chance.Range(0, 30); tries > 0 && Run.Perks.Count < 12; tries--)
        {
            var kind = Perks.Controllers[chance.Range(0, Perks.Controllers.Count)];
            // The upper end of Range is exclusive, so the rarity is 10, 20 or 30.
            var rarity = (PerkRarity)(10 * chance.Range(1, 4));
            if (kind.CanApply(Perks.Controllers, rarity, Run.Perks))
                Take(kind.Type, rarity);
        }
        foreach (var booster in Game.Get<RemoteConfigsManager>().BoostersConfig.Boosters.Where(_ => chance.Unit() < 0.4f))
            Game.Give(1, Game.Get<BoostersManager>().StockTypeOf(booster));
    }

    void PlayWithInterruptions()
    {
        Game.Play();
        Driver.Pilot = new Pilot(Skill.Middling, chance.Range(0, 1000)).Steer;
        // Up to four stretches of 2 to 20 s are flown. A loss without a revive leaves the Playing
        // state and ends the loop early.
        for (int stretch = 0; stretch < 4 && Game.State == GameState.Playing; stretch++)
        {
            double until = Time.RealNow + chance.Range(2f, 20f);
            Driver.Autoplay(() => Game.State != GameState.Playing || Time.RealNow > until);
            if (Game.State == GameState.Playing && chance.Unit() < 0.25f)
                Game.Lose();
            if (Game.State == GameState.SecondChance && chance.Unit() < 0.6f)
                Game.Signal<SecondChanceRequestedSignal>().Dispatch(ReviveMode.Diamonds, 0);
        }
    }

    void ReturnToMenu()
    {
        if (Game.State == GameState.Playing)
            Game.Lose();
        // Lose above may itself lead to the second chance, so this check has to come after it.
        // Otherwise the game would be left waiting at the revive offer.
        if (Game.State == GameState.SecondChance)
            Game.Signal<RetryRequestedSignal>().Dispatch();
        Driver.Wait(4);
        Enter(GameState.Waiting);
    }

    void AssertOnlyTheRunIsLeft()
    {
        // Blades fly for five seconds.
        Driver.Wait(5.5f);
        SpawnObjectType[] passing =
        [
            SpawnObjectType.Flame,
            SpawnObjectType.Frost,
            SpawnObjectType.FrostBlades,
            SpawnObjectType.ChainLightning,
            SpawnObjectType.Explosion,
            SpawnObjectType.HuntersMark,
        ];
        // The names of the extra cannon perks, plain or with a weapon, start alike, and each such
        // perk stands for one more cannon. Renaming one of them would upset this count.
        int helpers = Run.Perks.Count(perk => perk.Type.ToString().StartsWith(nameof(PerkType.ExtraCannon), StringComparison.Ordinal));

        Assert.Empty(Game.TakeErrors());
        Assert.DoesNotContain(OnField, live => passing.Contains(live.SpawnObjectType));
        Assert.Equal(Perks.GetPerkBonus(PerkBonusType.SpikedFloor), Scene.All<SpikedFloorChunk>().Count());
        Assert.Empty(Scene.All<Missile>());
        Assert.Empty(Game.Get<FrostManager>().FrostControllers);
        Assert.DoesNotContain(Sound.Voices, voice => voice.Clip.Contains("Burning", StringComparison.Ordinal));
        Assert.Equal(1 + helpers, Game.Get<CannonManager>().GetAllCannons().Count);
        // The launchers at work must match the number the perks call for. A difference means that
        // one was lost or left behind.
        Assert.Equal(
            Game.Get<MissileLauncherManager>().GetTotalMissilesCount(),
            Game.Get<CannonManager>().GetActiveMissileLaunchersCount()
        );
        // Any temporary boost must have ended, so that only the bonus of the perks is left on top
        // of the basic 1.
        Assert.Equal(1 + Perks.GetPerkBonus(PerkBonusType.ExtraDamage), DamageFactor, tolerance: 0.001f);
    }
}
