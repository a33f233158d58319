using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Bridge.Screens;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Chests.Screens;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Leagues.Screens;
using Tumbrix.Meta.MapEvent.Screens;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Upgrades.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Desktop.Autoplay;

/// <summary>
/// Plays the running game level after level with the driver's pilot. It takes no revives and no adverts, and after every try spends
/// all that it can as the upgrade widget suggests. Between levels it asks the services, so that no offer or popup can lead it astray.
/// </summary>
public sealed class Career(Driver driver)
{
    const int MostTries = 50;
    const float LongestTry = 300;
    const float WreckSeconds = 0.5f;

    readonly Chooser chooser = new Chooser { Habit = Habit.Takes }.Start();

    public bool FeedsOnlyTheWeapon { get; init; }

    /// <summary>Those that are had for a video.</summary>
    public bool TakesFreeUpgrades { get; init; }

    static GameState State => Get<GameStateManager>().ActiveState;
    static bool HasBridgeGivenWay => State != GameState.LevelComplete && Get<LevelManager>().Model?.LevelEndReason == LevelEndReason.Lava;
    static double DamageDealt => Get<LevelManager>().Model?.LevelScoreForBalls ?? 0;
    static double Coins => (double)Get<InventoryManager>().Get(InventoryType.Coin);
    static WeaponItem Weapon => Get<ItemsManager>().GetEquippedItem<WeaponItem>()!;
    static int Power => Get<UpgradeManager>().GetUpgradeLevel(Weapon.GetUpgradeType());

    /// <summary>From the menu to the menu, until the level is won.</summary>
    public LevelOutcome WinLevel()
    {
        var level = Get<LevelManager>().LevelNumber;
        var type = Get<LevelManager>().GetLevelType(level);
        var earned = 0.0;
        int collapses = 0;
        for (int tries = 1; tries <= MostTries; tries++)
        {
            double before = Coins;
            StartLevel();
            float seconds = Play();
            double hitPoints = DamageDealt;
            collapses += HasBridgeGivenWay ? 1 : 0;
            ReturnToMenu();
            earned += Coins - before;
            BuyUpgrades();
            if (Get<LevelManager>().LevelNumber > level)
                return new(level, type, tries, seconds, earned, Power) { Collapses = collapses, HitPoints = hitPoints };
        }
        throw new DriverException($"Level {level} was not won in {MostTries} tries.");
    }

    /// <summary>Plays the map's battle that has just been started, once. One that is lost counts as two tries and no time.</summary>
    public LevelOutcome FightBattle()
    {
        float seconds = Play();
        bool isWon = State == GameState.LevelComplete;
        LevelOutcome outcome = new(Get<LevelManager>().LevelNumber, LevelType.MapEvent, isWon ? 1 : 2, isWon ? seconds : 0, Coins: 0, Power)
        {
            HitPoints = DamageDealt,
        };
        driver.Wait(WreckSeconds);
        if (State == GameState.SecondChance)
            Get<SignalHub>().Get<RetryRequestedSignal>().Dispatch();
        string onwards = isWon ? "CONTINUE" : "TAP_TO_CONTINUE";
        driver.Until(onwards);
        driver.Tap(onwards);
        driver.Until("MapPanel");
        driver.Wait(WreckSeconds);
        return outcome;
    }

    public void BuyUpgrades()
    {
        var upgrades = Get<UpgradeManager>();
        var suggestion = ProjectContext.Container.Make<ItemSuggestion>();
        while ((FeedsOnlyTheWeapon ? Weapon : suggestion.Choose(current: null))?.GetUpgradeType() is { } type)
        {
            if (upgrades.CanUpgrade(type))
                upgrades.Upgrade(type);
            else if (TakesFreeUpgrades && upgrades.CanUpgradeForFree(type))
                upgrades.FreeUpgrade(type, usedVuvarur: false);
            else
                return;
        }
    }

    /// <summary>A chest that is closed with its popup is granted all the same.</summary>
    public static void ClosePopups() => OpenPopups.Close();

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

    static void StartLevel()
    {
        ClosePopups();
        Get<StartGameplayController>().StartLevel();
    }

    float Play()
    {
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
