using Tumbrix.Autoplay;
using Tumbrix.Game.Tests.Advertising;
using Tumbrix.Game.Tests.Balls;
using Tumbrix.Gameplay.Balls.Modifiers;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Gameplay.Weapons;
using static Tumbrix.Gameplay.Perks.PerkRarity;

namespace Tumbrix.Game.Tests.Perks;

/// <summary>The real game, with short ways to test perks. Each test answers the offers of perks itself.</summary>
public abstract class PerkTest : FieldTest
{
    /// <summary>An ordinary level with a cap of ten perks, and no boosters yet.</summary>
    protected const int Level = 21;

    readonly SentEvents reports = [];

    protected PerkTest()
    {
        Game.ChangePlatform = platform => platform with { Analytics = reports, Advertiser = Adverts };
        Game.Chooser.Habit = Habit.Waits;
    }

    protected PerksManager Perks => Game.Get<PerksManager>();

    protected PerksData Run => Game.Record<PerksData>();

    protected CannonController Cannon => Game.Get<CannonManager>().GetMainCannon()!;

    protected float DamageFactor => Game.Get<ExtraDamageManager>().GetMultiplier();

    protected IReadOnlyList<ISpawnObject> OnField => Game.Get<SpawnObjectsManager>().LiveObjects;

    private protected FakeAdvertiser Adverts { get; } = new();

    protected static PerkData Perk(PerkType type, PerkRarity rarity = Common) => new() { Type = type, Rarity = rarity };

    protected List<AnalyticsEvent> Reported(string name) => reports.FindAll(report => report.Name == name);

    protected void StartAt(int level = Level)
    {
        var save = Game.Start().Get<PlayerDataManager>();
        save.Get<LevelData>().Level = level;
        save.Save<LevelData>();
        new PowerHeadStart().Give(save, level);
        Game.Get<WeaponsManager>().Refresh();
    }

    /// <summary>Plays a level that sends no balls and doesn't end by itself. Balls that a test adds can't touch the cannon.</summary>
    protected void PlayEmptyLevel(LevelType type = LevelType.Default)
    {
        Physics.Pair(Layers.Ball, Layers.Cannon, touch: false);
        Game.Play(type);
        Spawner.StopSpawning();
        Spawner.ClearBalls();
        Driver.Wait(0.6f);
    }

    /// <summary>Takes a perk at the lowest rarity that it comes in.</summary>
    protected PerkData Take(PerkType type) => Take(type, Game.Get<RemoteConfigsManager>().PerksConfig.Of(type).BonusSettings[0].Rarity);

    protected PerkData Take(PerkType type, PerkRarity rarity)
    {
        var perk = Perk(type, rarity);
        Perks.TryAddPerks([perk]);
        return perk;
    }

    protected void FireAllButTheMainWeapon(float seconds)
    {
        Cannon.CannonFireController.DisableMainWeaponControl(stopFire: true);
        Fire(seconds);
    }

    protected void Fire(float seconds)
    {
        Driver.Pilot = () => new(Screen.Width / 2, 500);
        Driver.Autoplay(seconds);
    }
}
