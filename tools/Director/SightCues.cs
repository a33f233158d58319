using Tumbrix.Autoplay;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Perks;

namespace Tumbrix.Director;

/// <summary>Measures whether a player with many perks can read the fight.</summary>
sealed class SightCues(Stage stage) : ICues
{
    const float SecondsToFillTheField = 4;
    const int FramesBetweenLooks = 5;

    static readonly PerkType[] Perks =
    [
        PerkType.BiggerBullets,
        PerkType.BiggerBullets,
        PerkType.ExtraCannon,
        PerkType.ExtraCannon,
        PerkType.CriticalDamageChance,
        PerkType.ExtraDamage,
        PerkType.SpikedFloor,
        PerkType.FlameMissile,
        PerkType.FrostMissile,
        PerkType.ChainLightningMissile,
    ];

    readonly List<Onlooker> fights = [];

    static DiContainer Game => ProjectContext.Container;

    /// <summary>Watches this many seconds of a fight in which no ball can hit the cannon: <c>onlook 200 Snake 5</c>.</summary>
    public void Onlook(int level, string kind, float seconds)
    {
        Enter(level, Enum.Parse<LevelType>(kind));
        stage.Driver.Autoplay(SecondsToFillTheField);
        var onlooker = new Onlooker();
        int end = Time.Frame + Time.FramesIn(seconds);
        // One call covers the whole time, because each call ends by lifting the finger, which slows the game down.
        stage.Driver.Autoplay(() =>
        {
            if (Time.Frame % FramesBetweenLooks == 0)
                onlooker.Look();
            return Time.Frame >= end;
        });
        fights.Add(onlooker);
        Console.WriteLine($"{level} {kind}: {onlooker}");
    }

    /// <summary>
    /// Fails if less than this percentage of the numbers was visible, or if anything but a ball or the scenery hid the cannon.
    /// </summary>
    public void ExpectPlainSight(int percent)
    {
        float hidden = fights.Sum(fight => fight.HiddenNumbers) / (float)fights.Sum(fight => fight.Numbers);
        if (1 - hidden < percent / 100f)
            throw new DriverException($"{hidden:P1} of the numbers were hidden.");
        if (fights.Sum(fight => fight.HiddenCannons) is > 0 and int frames)
            throw new DriverException($"Something lay over the cannon in {frames} frames.");
    }

    void Enter(int level, LevelType kind)
    {
        HeadStart.Give(Game.Get<PlayerDataManager>(), level);
        stage.Restart(0);
        Physics.Pair(Layers.Ball, Layers.Cannon, touch: false);
        var configs = Game.Get<RemoteConfigsManager>();
        configs.BridgeDefenceConfig.HealthFormula = "1000000000";
        Game.Get<LevelManager>().GenerateLevel(kind);
        // Perks are saved, so the player still holds the perks of the last fight.
        Game.Get<PerksManager>().RemoveAllPerks(removeFromControllers: true, forceRemoveAll: true);
        foreach (var type in Perks)
            Game.Get<PerksManager>().TryAddPerks([new() { Type = type, Rarity = configs.PerksConfig.Of(type).BonusSettings[0].Rarity }]);
        Game.Get<GameStateManager>().ChangeGameState(GameState.StartPlay);
        stage.Driver.Until(Career.HasLevelBegun, what: "The level's start");
    }
}
