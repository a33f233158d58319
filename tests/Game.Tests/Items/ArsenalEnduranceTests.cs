/*
 * Plays a series of levels with an autopilot while it swaps items, pauses, loses and revives at
 * random, then checks that no error was logged and nothing stayed in the scene. For each level the
 * test sets a level number, equips every slot, plays up to eight stretches through
 * PlayAndInterrupt, and ends with Leave and AssertNothingIsLeft. The choices come from one seeded
 * stream shared by the helpers, so an added or removed draw changes the ones after it.
 */
using System.Globalization;
using Tumbrix.Autoplay;
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Abilities.Barriers;
using Tumbrix.Gameplay.Abilities.Turrets;
using Tumbrix.Gameplay.Drones;
using Tumbrix.Gameplay.Drops.Kinds;
using Tumbrix.Gameplay.Fx.Markers;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Gameplay.SpawnObjects.Saws;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Gameplay.Weapons.Bullets;
using Tumbrix.Meta.Chests.Screens;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Revives;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Items;

/// <summary>Plays levels with random items and interruptions. TUMBRIX_LEVELS sets the number of levels.</summary>
public sealed class ArsenalEnduranceTests : ArsenalTest
{
    /// <summary>
    /// The weapon has to stay first: PlayAndInterrupt picks the slot to empty from index 1 on, so
    /// that a weapon is swapped but never taken off.
    /// </summary>
    static readonly ItemType[] Slots = [ItemType.Weapon, ItemType.Ability, ItemType.Ultimate, ItemType.Drone];

    static readonly LevelType[] Kinds = [.. Enum.GetValues<LevelType>().Except([LevelType.None, LevelType.MapEvent])];

    readonly RandomStream chance = new(14);

    /// <summary>
    /// Paused does not count, so PlayAndInterrupt has to resume the game before it returns, or the
    /// level would end early.
    /// </summary>
    bool IsInLevel => Game.State is GameState.Playing or GameState.SecondChance;

    [Fact]
    public void Random_items_and_interruptions_log_no_error_and_leave_nothing_behind()
    {
        int levels = int.Parse(Environment.GetEnvironmentVariable("TUMBRIX_LEVELS") ?? "8", CultureInfo.InvariantCulture);
        Game.Start();
        for (int played = 0; played < levels; played++)
        {
            // Set before the items are equipped, as EquipAny derives their power from the level
            // number.
            Game.Record<LevelData>().Level = chance.Range(20, 140);
            Array.ForEach(Slots, EquipAny);
            Game.Play(Kinds[played % Kinds.Length]);
            Driver.Pilot = new Pilot(Skill.Middling, played).Steer;
            for (int stretch = 0; stretch < 8 && IsInLevel; stretch++)
                PlayAndInterrupt();
            Leave();
            AssertNothingIsLeft();
        }
    }

    void EquipAny(ItemType slot)
    {
        var names = Armoury.Items.Where(item => item.Value.Kind == slot).Select(item => item.Key).ToList();
        // Range leaves out its upper end for whole numbers, as the index shows, so tiers run from
        // 1 to 5.
        Armoury.Equip(names[chance.Range(0, names.Count)], chance.Range(1, 6), PowerHeadStart.PowerAt(Levels.LevelNumber));
    }

    void PlayAndInterrupt()
    {
        if (chance.Unit() < 0.4f && Game.Get<AbilityManager>().IsEnabled)
            Game.Get<AbilityManager>().StartCurrentChargeAbilities();
        if (chance.Unit() < 0.4f)
            Game.Get<UltimateManager>().Controller?.Charge.SetFull();
        // About three stretches in ten last at most a second, the others up to nine, so
        // interruptions also fall right after the start or after each other.
        double until = Time.RealNow + chance.Range(0.02f, chance.Unit() < 0.3f ? 1 : 9);
        Driver.Autoplay(() => Game.State != GameState.Playing || Time.RealNow > until);

        float dice = chance.Unit();
        // One draw decides for both: below 0.2 the game pauses, from 0.2 up to 0.35 it is lost,
        // and otherwise it goes on.
        if (Game.State == GameState.Playing && dice < 0.2f)
            Pause(chance.Range(0f, 1f));
        else if (Game.State == GameState.Playing && dice < 0.35f)
            Game.Lose();
        // Runs before the game is resumed or revived, so items also change during a pause or a
        // second chance. A slot is emptied in about 0.8 x 0.05 = 4% of the stretches.
        if (chance.Unit() < 0.2f)
            EquipAny(Slots[chance.Range(0, Slots.Length)]);
        else if (chance.Unit() < 0.05f)
            Armoury.TakeOff(Slots[chance.Range(1, Slots.Length)]);

        if (Game.State == GameState.Paused)
            Enter(GameState.Playing);
        else if (Game.State == GameState.SecondChance)
            Game.Signal<SecondChanceRequestedSignal>().Dispatch(ReviveMode.Diamonds, 0);
    }

    void Leave()
    {
        if (Game.State == GameState.Playing)
            Game.Lose();
        // Not an else branch, because losing just above can itself lead to the second chance,
        // which must be declined before the level can be left.
        if (Game.State == GameState.SecondChance)
            Game.Signal<RetryRequestedSignal>().Dispatch();
        Driver.Wait(4);
        Ui.Close<OpenChestPopupNoHud>();
        Enter(GameState.Waiting);
        Driver.Wait(3);
    }

    void AssertNothingIsLeft()
    {
        Assert.Empty(Game.TakeErrors());
        // Only looping or paused voices count, since a short sound ends by itself. The menu music
        // is allowed.
        Assert.Empty(Sound.Voices.Where(voice => voice.IsLooping || voice.IsPaused).Select(voice => voice.Clip).Except(["Menu"]));
        Assert.DoesNotContain(Spawns.LiveObjects, live => live is not RotarySawController);
        // An active object that is not on the manager's list would never return to its pool.
        Assert.Equal(Spawns.LiveObjects.Count, Scene.All<BaseSpawnObject>().Count());
        Assert.InRange(Spawns.LiveObjects.Count, 0, 3);
        Assert.InRange(Scene.All<BaseDroneView>().Count(), 0, 2);
        Assert.Empty(Scene.All<TurretController>());
        Assert.Empty(Scene.All<BarrierView>());
        Assert.Empty(Scene.All<GravityRayVFXController>());
        Assert.Empty(Scene.All<LaserVFXController>());
        Assert.Empty(Scene.All<BaseBullet>());
        Assert.Empty(Scene.All<BounceDrop>());
        // After all the swaps, the controller in use must still belong to the active weapon.
        Assert.Equal(Game.Get<WeaponsManager>().ActiveWeapon!.Config, Game.Get<WeaponsManager>().WeaponController!.WeaponConfig);
    }
}
