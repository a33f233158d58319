using Tumbrix.Autoplay;
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Chests.Screens;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Items.Screens;
using Tumbrix.Meta.Leagues.Screens;
using Tumbrix.Meta.PiggyRace.Screens;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Upgrades.Screens;
using Tumbrix.Ui.LevelFlow.Gauges;
using Tumbrix.Ui.LevelFlow.Hud;
using Tumbrix.Ui.LevelFlow.Start;
using Tumbrix.Ui.LevelFlow.Tutorials;
using Tumbrix.Ui.LevelFlow.Victory;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.SideButtons;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Director;

/// <summary>
/// Plays like somebody who has never seen the game: looks at whatever comes up, takes a picture of what is new, and goes on by the screen's
/// own buttons. Fails if a screen has no way on, or if popups of two features lie over each other.
/// </summary>
sealed class Stranger(Stage stage) : ICues
{
    const float LookSeconds = 1.4f;
    const float GlanceSeconds = 0.4f;
    const float BlinkSeconds = 0.1f;
    const int MostUpgrades = 20;
    const int MostLooks = 30;

    /// <summary>What the stranger taps, in order of preference: invitations come before the ways out of a screen.</summary>
    static readonly string[] WaysOn =
    [
        "FtueTutorialPanel",
        "IdleRewardPopup/ClaimButton",
        "TournamentIntro/ClaimButton",
        "PiggyRaceLaunchScreen/ClaimButton",
        "GoToStore",
        "ItemTierUpgradeSectionNew/Unlock",
        "Equip",
        .. Wayfinder.WaysOn,
        "BattleTab",
    ];

    readonly HashSet<string> met = [];
    int pictures;
    bool isThorough;

    Driver Driver => stage.Driver;

    static DiContainer Game => ProjectContext.Container;
    static int Level => Game.Get<LevelManager>().LevelNumber;
    static bool IsInMenu => Game.Get<IUiManager>().GetScreen<StartButtonPanel>()?.StartButton.Object.IsActiveInTree == true;
    static GameState State => Game.Get<GameStateManager>().ActiveState;
    static List<UIScreenBase> Screens => [.. Scene.All<UIScreenBase>().Where(screen => screen.IsVisible && !IsScenery(screen))];
    static string Sight => string.Join('+', Screens.Select(screen => screen.GetType().Name).Order());

    /// <summary>Restarts the game with all invitations and offers switched on. A <c>thorough</c> stranger takes more pictures.</summary>
    public void Arrive(string manner = "hasty")
    {
        isThorough = manner == "thorough";
        stage.Chooser.IsInvited = stage.Chooser.IsOffered = true;
        stage.Chooser.Habit = Habit.Waits;
        stage.Restart(0);
    }

    /// <summary>Wins level after level, until the given level is the next one.</summary>
    public void PlayTo(int level)
    {
        for (int tries = 0; Level < level; tries++)
        {
            if (tries > 3 * level)
                throw new DriverException($"Level {Level} can't be won.");
            Play(Win);
        }
        LookAround();
    }

    public void LoseLevel() => Play(Lose);

    /// <summary>Opens a screen from the menu, takes a picture of it and goes back.</summary>
    public void Visit(string button)
    {
        LookAround();
        Driver.Tap(button);
        Driver.Wait(LookSeconds);
        met.Add(Sight);
        Picture(button.Replace('/', '-'));
        LookAround();
    }

    /// <summary>Fails unless this screen has come up by now.</summary>
    public void HasMet(string screen)
    {
        if (!met.Any(sight => sight.Split('+').Contains(screen)))
            throw new DriverException($"{screen} has not come up, only {string.Join(", ", met)}.");
    }

    static bool IsScenery(UIScreenBase screen) =>
        screen
            is VignetteBackgroundPanel
                or FlyingResourcesPopup
                or TinyMessagePopup
                or InventoryHudPanelNew
                or LogoPanel
                or CircleTutorialPanel
                or GameplayTextAlert
                or LogoPanelNew
                or NavBarPanel
                or SideButtonsHolderPanel
                or StartButtonPanel
                or UpgradePanelNew
                or ItemsBarPanel
                or LeagueBarPanel
                or ItemsChargePanelNew
                or PiggyRaceEventWidgetNew
        || (screen is LevelCompletePanel && IsInMenu);

    /// <summary>Whether the screen is a popup other than the chest's, which may lie over the popup that gave the chest.</summary>
    static bool IsGreeting(UIScreenBase screen) => screen is { ScreenType: ScreenType.Popup } and not OpenChestPopupNew;

    void Play(Action fight)
    {
        LookAround();
        if (State != GameState.Playing)
        {
            for (int taps = 0; taps < MostUpgrades && CanUpgrade(); taps++)
                if (Driver.TryTap("UpgradeButton"))
                    Driver.Wait(0.15f);
            LookAround();
            Driver.Tap("StartButton");
            Driver.Wait(GlanceSeconds);
            LookAround();
        }
        fight();
    }

    static bool CanUpgrade() =>
        Game.Get<UpgradeManager>().CanUpgrade(Game.Get<ItemsManager>().GetEquippedItem<WeaponItem>()!.GetUpgradeType());

    /// <summary>Taps through everything that comes up, until only the menu is left or a level runs.</summary>
    void LookAround()
    {
        for (int looks = 0; State != GameState.Playing; looks++)
        {
            string sight = Look();
            if (State == GameState.Playing || (sight == "" && IsInMenu))
                break;
            if (looks > MostLooks)
                throw new DriverException($"There is no way on from {sight}.");
            GoOn();
        }
        if (State == GameState.Playing)
            return;
        if (!met.Add($"menu {(isThorough ? Level : Level / 10)}"))
            return;
        // After a win, the banner of the level is still moving off the screen.
        Driver.Wait(LookSeconds);
        Picture("menu");
    }

    /// <summary>Waits until the screens stop changing or a level runs, and returns the screens' names.</summary>
    string Look()
    {
        string sight = Sight;
        for (float still = 0; still < (met.Contains(sight) && sight != "" ? GlanceSeconds : LookSeconds) && State != GameState.Playing; )
        {
            Driver.Wait(0.1f);
            (still, sight) = (Sight == sight ? still + 0.1f : 0, Sight);
        }
        if (Screens.Where(IsGreeting).DistinctBy(popup => popup.GetType().Namespace).Count() > 1)
            throw new DriverException($"Popups of two features lie over each other: {sight}.");
        // In a thorough run, a screen is pictured again when it offers another button to go on.
        if (
            State != GameState.Playing
            && sight != ""
            && met.Add(sight) | (isThorough && met.Add($"{sight}+{WaysOn.FirstOrDefault(Driver.Sees)}"))
        )
            Picture(sight);
        return sight;
    }

    void GoOn()
    {
        if (Chooser.IsAsked)
        {
            stage.Chooser.Habit = Habit.Takes;
            Driver.Step(2);
            stage.Chooser.Habit = Habit.Waits;
        }
        else if (Driver.Sees("BridgeDefenceTutorialPanel"))
            Driver.Tap("UpgradeButton");
        else if (!WaysOn.Any(Driver.TryTap))
            Driver.TapAt(new(540, 400));
    }

    void Win()
    {
        var spawner = Game.Get<BallSpawnManager>();
        string kind = $"{Game.Get<LevelManager>().GetLevelType(Level)}";
        if (met.Add(isThorough ? $"{kind} {Level / 12}" : kind))
        {
            if (isThorough && met.Add(kind))
            {
                Driver.Autoplay(LookSeconds);
                Picture($"{kind}-begins");
            }
            double end = Time.RealNow + (isThorough ? 14 : 3);
            Driver.Autoplay(() => Time.RealNow > end || State != GameState.Playing);
            Picture(kind);
        }
        if (isThorough)
            TryNewItems();
        Driver.Autoplay(
            () =>
            {
                spawner.Balls.FirstOrDefault()?.HitController.DamageBall(DamageSource.Projectile, default, int.MaxValue);
                return State != GameState.Playing;
            },
            200
        );
    }

    /// <summary>Uses the equipped ability and ultimate if they are new to the stranger, and takes pictures of them.</summary>
    void TryNewItems()
    {
        var items = Game.Get<ItemsManager>();
        var allowed = Game.Get<LevelManager>().Model!.Parameters;
        if (allowed.UseAbilities && items.GetEquippedItem<AbilityItem>() is { } ability && met.Add($"{ability.Type}"))
            WatchUse($"{ability.Type}", () => Game.Get<ChargeManager>().IsCharged);
        if (allowed.UseUltimates && items.GetEquippedItem<UltimateItem>() is { } ultimate && met.Add($"{(UltimateType)ultimate.GetId()}"))
            WatchUse($"{(UltimateType)ultimate.GetId()}", () => Game.Get<UltimateManager>().Controller!.Charge.IsFull);
    }

    void WatchUse(string item, Func<bool> isReady)
    {
        double readyAt = double.MaxValue;
        bool isSeen = false;
        Driver.Autoplay(() =>
        {
            if (isReady())
                readyAt = Math.Min(readyAt, Time.RealNow);
            if (!isSeen && (isSeen = Time.RealNow - readyAt > BlinkSeconds))
                Picture($"{item}-ready");
            return isSeen || State != GameState.Playing;
        });
        Driver.Autoplay(2 * GlanceSeconds);
        Picture($"{item}-used");
    }

    void Lose()
    {
        stage.Hire(Skill.Reckless);
        Driver.Autoplay(() => State != GameState.Playing);
        stage.Hire(Skill.Sure);
    }

    void Picture(string name) => Driver.Picture($"{++pictures:000}-level-{Level}-{name}");
}
