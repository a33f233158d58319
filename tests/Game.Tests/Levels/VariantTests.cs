/*
 * Plays one level twice for each variant of the config, first to a defeat without weapon power and
 * then to a win with plenty of it. Between the rounds TapThroughToMenu closes whatever screens
 * come up, and Look notes the types of the components in the scene. A variant may name a sign, a
 * type that must be among those noted by the end. That keeps a test from passing when its feature
 * didn't appear.
 */
using Tumbrix.Autoplay;
using Tumbrix.Desktop.Local;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Cannon.Health;
using Tumbrix.Gameplay.Cannon.Wreckage;
using Tumbrix.Gameplay.Drones;
using Tumbrix.Gameplay.Drones.Catcher;
using Tumbrix.Gameplay.Drones.Stunner;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Levels.Rewards;
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Gameplay.Surroundings.Parallax;
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.Offers;
using Tumbrix.Meta.Offers.Endless;
using Tumbrix.Meta.Offers.Sources;
using Tumbrix.Meta.Offers.Underpowered;
using Tumbrix.Meta.Revives;
using Tumbrix.Meta.Revives.Screens;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wheel;
using Tumbrix.Ui.LevelFlow.Loot;
using Tumbrix.Ui.LevelFlow.Tutorials;
using Tumbrix.Ui.Shared.Multiplying;

namespace Tumbrix.Game.Tests.Levels;

/// <summary>Features that are switched off in the shipped game must still work together with everything that is switched on.</summary>
public sealed class VariantTests
{
    /// <summary>
    /// Buttons that lead on from a screen, by name, label or path. They are tried from top to
    /// bottom and the first that can be tapped wins, so the order matters where a screen shows
    /// several. A new screen that blocks the menu needs its button here.
    /// </summary>
    static readonly string[] waysOn =
    [
        "OFFER_LEAVE",
        "Close",
        "SkipBonusButton",
        "SkipButton",
        "RetryButton",
        "GIVE_UP",
        "ContinueButton",
        "TAP_TO_CONTINUE",
        "NO_THANKS",
        "CONTINUE",
        "OpenChestPopupNoHud/MainPanel",
    ];

    /// <summary>
    /// The key is the name of the test case. The function switches the feature on before the game
    /// starts, and the properties say at which level, with which item and by which sign it shows.
    /// </summary>
    static readonly Dictionary<string, Variant> variants = new()
    {
        ["free chest"] = new(game => game.With<StoreShardsConfig>(c => c.Enabled = false)) { Level = 21, Sign = "ChestButtonPanel" },
        ["league side button"] = new(game => game.With<LeaguesConfig>(c => c.IsNavBarButton = false)) { Sign = "LeagueButtonPanel" },
        ["newest revive screen"] = new(game => game.With<UIConfig>(c => c.NewReviveFlowEnabled = true)) { Sign = "LevelRevivePopup" },
        ["revive screen without a wheel"] = new(game => WithoutWheel(game, isNewer: false)) { Sign = "SecondChancePopup" },
        ["its newer layout"] = new(game => WithoutWheel(game, isNewer: true)) { Sign = "SecondChancePopup" },
        ["loot screen"] = new(game => game.With<LevelLootConfig>(c => c.IsEnabled = true)) { Sign = "LevelCompleteWithLootPanel" },
        ["defeat spinner"] = new(game => game.With<MultiplySpinnerConfig>(c => c.EnabledInLose = true)) { Sign = "SpinnerWidget" },
        ["health"] = new(game => game.With<CannonHealthConfig>(c => c.Enabled = true)),
        ["Vodiz"] = new(game => game.With<CannonAsCharacterConfig>(c => c.IsEnabled = c.CharacterVodiz = true))
        {
            Sign = "CharacterWeaponView",
        },
        ["Duvaz and the outro"] = new(game =>
            game.With<CannonAsCharacterConfig>(c => c.IsEnabled = c.CharacterDuvaz = c.IsLevelOutroEnabled = true)
        )
        {
            Sign = "LevelOutroPanel",
        },
        ["parallax world"] = new(game => game.With<ParallaxEnvironmentConfig>(c => c.IsEnabled = true)) { Sign = "ParallaxLayer" },
        ["floor without its item"] = new(game =>
            game.With<BridgeDefenceConfig>(c => c.IsDefenceEnabled = false)
                .With<DestroyableFloorConfig>(c => c.FloorHpFormula = "{maxdmg}*1.2")
        )
        {
            Type = LevelType.DestroyableFloor,
        },
        ["stunner"] = new(game => game.With<StunnerDroneConfig>(c => c.IsDroneEnabled = true)) { Item = "stunner", Sign = "BaseDroneView" },
        ["catcher"] = new(game => game.With<CatcherDroneConfig>(c => c.IsDroneEnabled = true)) { Item = "catcher", Sign = "BaseDroneView" },
        ["early drone"] = new(game => game.With<DroneEarlyUnlockConfig>(c => c.Enabled = true)) { Sign = "MinerDroneView" },
        ["suggested level and its offer"] = new(game =>
            game.With<UnderpoweredUpgradesConfig>(c => c.ShowBubble = true)
                .With<UnderpoweredOffersConfig>(c => c.IsEnabled = true)
                .With<StarterPackOffersConfig>(c => c.Enabled = false)
        )
        {
            Sign = "UnderpoweredOfferPopup",
        },
        ["advert popups"] = new(WithAdverts)
        {
            Settings = new() { Interstitials = true, Banners = true },
            Sign = "SponsorBanner",
        },
        ["every effect"] = new(WithEveryEffect),
        ["a level's own counters"] = new(game => game.With<UIConfig>(c => c.LevelHudCurrenciesEnabled = true)),
        ["free revive's newer style"] = new(game =>
            game.With<FtueTutorialConfig>(c => c.IsEnabled = c.FreeReviveNewStyle = true)
                .With<ProgressiveReviveConfig>(c => c.FreeReviveUntilLevel = 9)
        ),
        ["timed and rationed video revives"] = new(game =>
            game.With<ProgressiveReviveConfig>(c => (c.IsRVTimerEnabled, c.LimitRVCount, c.LimitRVAfterLevel) = (true, 1, 1))
        ),
        ["a tracked player, the shop's wide pack and the ladder's other sign"] = new(game =>
            game.With<UserQualityConfig>(c => c.IsEnabled = true)
                .With<DiamondsPacksConfig>(c => c.IsUltimateDoubleSize = true)
                .With<EndlessIap2Config>(c => c.UseAlternativeIcon = true)
        )
        {
            Level = 26,
        },
        ["skin offer"] = new(WithSkinOffer) { Level = 21, Sign = "SkinTimedOfferSidePanel" },
    };

    /// <summary>
    /// xUnit creates a new instance for each case, so the set begins empty and no sign can come
    /// from another variant.
    /// </summary>
    readonly HashSet<string> met = [];

    /// <summary>
    /// The cases carry names rather than variants, because Variant is a private type and can't be
    /// part of a public signature.
    /// </summary>
    public static TheoryData<string> Names => [.. variants.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public void A_level_is_lost_and_then_won(string name)
    {
        var variant = variants[name];
        using var game = new TestGame { Settings = variant.Settings };
        // The head start is saved before the game starts, so the game loads it and opens at the
        // level of the variant.
        variant.Turn(game).Before(() => NewGame.SaveHeadStart(variant.Level)).Start();
        if (variant.Item is { } item)
            Armoury.Equip(item);
        // Without power the level is hard to win by accident in the second of play before the
        // defeat.
        SetPower(game, 0);
        TapThroughToMenu(game);

        game.Play(variant.Type).Driver.Autoplay(1);
        game.Get<LevelResourceManager>().AddBonusGems(5);
        // Looks while the level is running, since some signs, such as a drone, belong to the field
        // and not to the screens after it.
        Look();
        TapThroughToMenu(game.Lose());
        // A defeat must leave the player at the same level. The win below moves on by exactly one.
        Assert.Equal(variant.Level, game.Get<LevelManager>().LevelNumber);

        SetPower(game, 150);
        TapThroughToMenu(game.Play(variant.Type).PlayOut(Skill.Sure));
        Assert.Equal(variant.Level + 1, game.Get<LevelManager>().LevelNumber);
        if (variant.Sign is { } sign)
            Assert.Contains(sign, met);
    }

    /// <summary>
    /// Both revive variants need the wheel to be off and differ in the layout alone.
    /// </summary>
    static TestGame WithoutWheel(TestGame game, bool isNewer) =>
        game.With<ReviveLuckyWheelConfig>(c => c.IsEnabled = false).With<SecondChanceScreenConfig>(c => c.IsNewUIEnabled = isNewer);

    static TestGame WithEveryEffect(TestGame game) =>
        game.With<CannonDeathEffectsConfig>(c => c.IsEnabled = true)
            .With<FxExtraConfig>(c =>
            {
                // A chained assignment gives the one value to all the flags in the line.
                c.FxNewDieFeedback = c.UseExtraBlastFx = c.UseExtraBlastPowerUpFx = c.UseSplitFx = c.UseSplitChildrenFx = true;
                c.UseBulletHitFx = c.UseGroundHitFx = c.UseBossesBlastFx = c.TurnOffTumbrixFxWithExplosionBooster = true;
            });

    /// <summary>
    /// AdsConfig is changed in two steps that add up: first the popups are turned on, then the
    /// grace period is turned off, so that it can't hold back the adverts.
    /// </summary>
    static TestGame WithAdverts(TestGame game) =>
        game.With<PreLevelStarterPackConfig>(c => c.IsEnabled = true)
            .With<AdsConfig>(c => c.ShowAdsExplainingPopup = c.ShowAdsExplainingPopupBeforeInter = true)
            .With<AdsConfig>(c => c.EnableFSGracePeriod = false);

    static TestGame WithSkinOffer(TestGame game) =>
        game.With<SkinTimedOffersConfig>(c => (c.Enabled, c.Offers) = (true, [new(1, "Circus", "weapon_view_circus")]));

    /// <summary>
    /// Weapon power decides how the rounds end: 0 goes with the defeat and 150 with the win.
    /// </summary>
    static void SetPower(TestGame game, int power) =>
        game.Get<UpgradeManager>().SetUpgrade(UpgradeType.WeaponDefaultPower, power, silent: false);

    void TapThroughToMenu(TestGame game)
    {
        // Makes up to 20 passes with a wait of 0.7 seconds each, so about 14 seconds go by before
        // it gives up. One pass taps at most one button, which leaves the next screen time to
        // open.
        for (int taps = 0; taps < 20; taps++)
        {
            game.Driver.Wait(0.7f);
            Look();
            // The tap is tried first and has an effect of its own: if it succeeds, the loop goes
            // round again. The menu counts as reached when there is nothing left to tap, the state
            // fits and the start button can be seen.
            if (
                !waysOn.Any(game.Driver.TryTap)
                && game.State is GameState.Waiting or GameState.LevelComplete
                && game.Driver.Sees("StartButton")
            )
                return;
        }
        // The condition can't come true, so this fails the test at once and names the menu as what
        // was missing.
        game.Driver.Until(() => false, seconds: 0, "The menu");
    }

    void Look()
    {
        // Adds the base types of each component too, so a sign can name a common base.
        // BaseDroneView, for example, serves for both the stunner and the catcher.
        foreach (var part in Scene.All<Component>())
            for (var type = part.GetType(); type is not null; type = type.BaseType)
                met.Add(type.Name);
    }

    /// <summary>
    /// Describes one case. Turn gets the game before it starts and returns it, so that the calls
    /// can be chained.
    /// </summary>
    sealed record Variant(Func<TestGame, TestGame> Turn)
    {
        /// <summary>A class that the shipped game doesn't show at this level. Seeing it proves that the variant is on.</summary>
        public string? Sign { get; init; }
        /// <summary>
        /// The level that is lost and then won. With the default of 7 the test has to end at level
        /// 8.
        /// </summary>
        public int Level { get; init; } = 7;
        public LevelType Type { get; init; } = LevelType.Default;
        /// <summary>
        /// Null means that nothing is equipped beyond the head start.
        /// </summary>
        public string? Item { get; init; }
        public LocalSettings Settings { get; init; } = new();
    }
}
