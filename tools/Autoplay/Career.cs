using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Bridge.Screens;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.MapEvent.Screens;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Autoplay;

/// <summary>
/// Plays the running game level after level: the driver's pilot fights, and a <see cref="Wayfinder"/> taps through the rest.
/// </summary>
public sealed class Career(Wayfinder wayfinder)
{
    const int MostTries = 100;
    const float LongestFight = 300;

    public Career(Driver driver)
        : this(new Wayfinder(driver)) { }

    /// <summary>What the player does in the menu after every try at a level, by default buying what the upgrade widget offers.</summary>
    public Action AfterTry { get; init; } = new UpgradeHand(wayfinder).FollowWidget;

    static bool IsLevelOn => State is GameState.StartPlay or GameState.Playing;

    static GameState State => Get<GameStateManager>().ActiveState;
    static LevelManager Levels => Get<LevelManager>();
    static double Coins => (double)Get<InventoryManager>().Get(InventoryType.Coin);
    static int Power => Get<UpgradeManager>().GetUpgradeLevel(UpgradeHand.Weapon.GetUpgradeType());

    /// <summary>
    /// Plays the current level until it is won and the menu is back. Fails after a hundred tries. The level may already have been started.
    /// </summary>
    public LevelOutcome WinLevel()
    {
        int level = Levels.LevelNumber;
        var type = Levels.GetLevelType(level);
        double earned = 0;
        int collapses = 0;
        for (int tries = 1; tries <= MostTries; tries++)
        {
            wayfinder.TapInMenu(() => IsLevelOn, "The level's start", "StartButton", "FtueTutorialPanel");
            double before = Coins;
            var fight = FightUntil(() => Wayfinder.IsInMenu && !Get<DropManager>().HasAnyDrop());
            earned += Coins - before;
            collapses += fight.HasCollapsed ? 1 : 0;
            AfterTry();
            if (fight.IsWon)
                return new(level, type, tries, fight.Seconds, earned, Power) { Collapses = collapses, HitPoints = fight.HitPoints };
        }
        throw new DriverException($"Level {level} was not won in {MostTries} tries.");
    }

    /// <summary>Plays the map battle that has just been started. If it is lost, the result has two tries and 0 seconds.</summary>
    public LevelOutcome FightBattle()
    {
        var fight = FightUntil(() => Wayfinder.IsOnMap || Wayfinder.IsInMenu);
        return new(Levels.LevelNumber, LevelType.MapEvent, fight.IsWon ? 1 : 2, fight.IsWon ? fight.Seconds : 0, Coins: 0, Power)
        {
            HitPoints = fight.HitPoints,
        };
    }

    /// <summary>Whether a level is running. Also closes the bridge's explanation and the map's invitation.</summary>
    public static bool HasLevelBegun()
    {
        Get<IUiManager>().Close<DestroyableFloorIntroPanel>();
        Get<IUiManager>().Close<MapEventLaunchScreen>();
        return State == GameState.Playing;
    }

    static T Get<T>() => ProjectContext.Container.Get<T>();

    /// <summary>Plays one try with its revives, and goes on through the screens after it.</summary>
    Fight FightUntil(Func<bool> isBack)
    {
        Fight fight = default;
        wayfinder.GoOnUntil(() => State == GameState.Playing, "The fight");
        while (State == GameState.Playing)
        {
            double start = Time.RealNow;
            wayfinder.Driver.Autoplay(() => State != GameState.Playing, LongestFight, "The level's end");
            bool isWon = State == GameState.LevelComplete;
            fight = new(
                isWon,
                HasCollapsed: !isWon && Levels.Model?.LevelEndReason == LevelEndReason.Lava,
                Seconds: fight.Seconds + (float)(Time.RealNow - start),
                HitPoints: Levels.Model?.LevelScoreForBalls ?? 0
            );
            wayfinder.GoOnUntil(() => State == GameState.Playing || isBack(), "The way back from the level");
        }
        return fight;
    }

    readonly record struct Fight(bool IsWon, bool HasCollapsed, float Seconds, double HitPoints);
}
