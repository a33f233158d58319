using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Bridge.Screens;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Gameplay.Weapons.Configs;
using Tumbrix.Meta.Chests.Screens;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Leagues.Screens;
using Tumbrix.Meta.MapEvent.Screens;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Desktop.Autoplay;

/// <summary>
/// Plays the running game level after level with the driver's pilot. It takes no revives and no adverts, and after every try spends
/// all that it can on the weapon. Between levels it asks the services, so that no offer or popup can lead it astray.
/// </summary>
public sealed class Career(Driver driver)
{
    const int MostTries = 50;
    const float LongestTry = 300;
    const float WreckSeconds = 0.5f;

    readonly Chooser chooser = new Chooser { Habit = Habit.Takes }.Start();

    static GameState State => Get<GameStateManager>().ActiveState;
    static bool HasBridgeGivenWay => State != GameState.LevelComplete && Get<LevelManager>().Model?.LevelEndReason == LevelEndReason.Lava;
    static double Coins => (double)Get<InventoryManager>().Get(InventoryType.Coin);
    static WeaponItem Weapon => Get<ItemsManager>().GetEquippedItem<WeaponItem>()!;
    static int Power => Get<UpgradeManager>().GetUpgradeLevel(Weapon.GetUpgradeType());
    static float Damage => Get<WeaponsManager>().GetDamagePerSecond((WeaponConfig)Weapon.BaseConfig!, Weapon.GetLevel(), 0);

    /// <summary>From the menu to the menu, until the level is won.</summary>
    public LevelOutcome WinLevel()
    {
        var level = Get<LevelManager>().LevelNumber;
        var power = Power;
        var damage = Damage;
        var earned = 0.0;
        int collapses = 0;
        for (int tries = 1; tries <= MostTries; tries++)
        {
            double before = Coins;
            float seconds = Play();
            collapses += HasBridgeGivenWay ? 1 : 0;
            ReturnToMenu();
            earned += Coins - before;
            BuyUpgrades();
            if (Get<LevelManager>().LevelNumber > level)
                return new(level, tries, seconds, earned, Power - power, Power, Damage / damage - 1) { Collapses = collapses };
        }
        throw new DriverException($"Level {level} was not won in {MostTries} tries.");
    }

    /// <summary>Waves away the explanation that holds up the first levels on the bridge, and the map's invitation from the launch.</summary>
    public static bool HasLevelBegun()
    {
        Get<IUiManager>().Close<DestroyableFloorIntroPanel>();
        Get<IUiManager>().Close<MapEventLaunchScreen>();
        return State == GameState.Playing;
    }

    static T Get<T>() => ProjectContext.Container.Get<T>();

    /// <summary>The level was started past the menu, so a promotion that waited there comes up over the field.</summary>
    static bool HasLevelEnded()
    {
        Get<IUiManager>().Close<LeagueRankUpPopup>();
        Get<IUiManager>().Close<LeagueRankUpPopupNew>();
        return State != GameState.Playing;
    }

    static void BuyUpgrades()
    {
        var upgrades = Get<UpgradeManager>();
        var type = Weapon.GetUpgradeType();
        while (upgrades.CanUpgrade(type))
            upgrades.Upgrade(type);
    }

    float Play()
    {
        Get<LevelManager>().GenerateLevel();
        Get<GameStateManager>().ChangeGameState(GameState.StartPlay);
        driver.Until(HasLevelBegun, what: "The level's start");
        double start = Time.RealNow;
        driver.Autoplay(HasLevelEnded, LongestTry, "The level's end");
        return (float)(Time.RealNow - start);
    }

    void ReturnToMenu()
    {
        int held = Get<PerksManager>().GetActivePerks().Length;
        driver.Wait(WreckSeconds);
        if (State == GameState.SecondChance)
            Get<SignalHub>().Get<RetryRequestedSignal>().Dispatch();
        driver.Until(() => State != GameState.LevelComplete || !Get<DropManager>().HasAnyDrop(), what: "The last coin");
        // A chest that is closed with its popup is granted all the same.
        Get<IUiManager>().Close<OpenChestPopupNoHud>();
        var offer = State == GameState.LevelComplete ? chooser.DrawOffer() : null;
        if (State != GameState.Waiting)
            Get<GameStateManager>().ChangeGameState(GameState.Waiting);
        driver.Step();
        driver.Until(() => !Chooser.IsAsked, what: "The choice of a perk");
        if (offer is not null && Get<PerksManager>().GetActivePerks().Length == held)
            Get<PerksManager>().TryAddPerks([offer]);
    }
}
