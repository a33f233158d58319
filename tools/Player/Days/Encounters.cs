using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.Upgrades.Screens;
using Tumbrix.Player.Errands;

namespace Tumbrix.Player.Days;

/// <summary>Notes the level at which each feature first came on the screen, and compares it with the level that was intended.</summary>
sealed class Encounters(Driver driver, Run run)
{
    const string FirstDrone = "drones";
    const string BridgeUpgrade = "bridge upgrade";

    /// <summary>If at least this many levels are played, at least one player must meet each feature.</summary>
    const int LevelsOfAMonth = 200;

    static readonly int TopTier = Milestones.LevelOf("Weapon Default 5");

    /// <summary>The features and their intended levels. A feature's signs are the names of screen elements that belong to it.</summary>
    static readonly (string Name, int Level, Rule Rule, string[] Signs)[] Features =
    [
        ("items tab", 1, Rule.About, ["ItemsTab"]),
        ("shop", 1, Rule.About, ["ShopTab"]),
        ("league", 2, Rule.About, ["LeaguePopup"]),
        ("revive", 2, Rule.NotBefore, ["SecondChancePopupWithWheel"]),
        ("starter pack", 3, Rule.NotBefore, ["StarterPackTimedOfferPopup", "StarterPackTimedOfferSidePanel"]),
        ("chests", 5, Rule.About, ["OpenChestPopupNoHud"]),
        ("idle earnings", 6, Rule.About, ["IdleRewardButtonPanel"]),
        ("shard shop", 6, Rule.About, ["ShardsShopSection"]),
        (BridgeUpgrade, 8, Rule.About, []),
        ("perks", 10, Rule.About, ["PerksUnlockedPopup", "PerksChoosePreLevelPopup", "PerksChooseWithExtraPopup"]),
        ("shard packs", 11, Rule.NotBefore, ["PredefinedTimedOfferPopup", "PredefinedTimedOfferSidePanel"]),
        ("tournament", 15, Rule.About, ["TournamentButtonPanel"]),
        // The subscription's popup never opens by itself, so the player meets the subscription in the shop.
        ("subscription in the shop", 1, Rule.NotBefore, ["SubscriptionShopSection"]),
        ("quests", 19, Rule.About, ["QuestsButtonPanel"]),
        ("daily offer", 20, Rule.NotBefore, ["DailyTimedOfferSidePanel"]),
        ("boosters", 24, Rule.About, ["IntroBoosterPanel/SkipButton"]),
        ("first endless offer", 25, Rule.NotBefore, ["EndlessIap1Panel"]),
        ("second endless offer", 25, Rule.NotBefore, ["EndlessIap2Panel"]),
        ("lucky wheel", 31, Rule.NotBefore, ["LuckyWheelButton"]),
        ("progressive rewards", 42, Rule.About, ["StoreProgressiveRewardsPanel"]),
        ("map", 46, Rule.NotBefore, ["MapEventLaunchScreen"]),
        ("piggy race", 50, Rule.NotBefore, ["PiggyRaceButtonPanel"]),
        ("shard offers", 50, Rule.NotBefore, ["ShardsTimedOfferSidePanel"]),
        ("trade", TopTier, Rule.About, ["TradeEventSideButton"]),
        (FirstDrone, TopTier, Rule.About, []),
        ($"{LevelType.BossEight}", 5, Rule.About, []),
        ($"{LevelType.DestroyableFloor}", 8, Rule.About, []),
        ($"{LevelType.BossFloat}", 10, Rule.About, []),
        ($"{LevelType.Snake}", 13, Rule.About, []),
        ($"{LevelType.BossRoll}", 15, Rule.About, []),
        ($"{LevelType.FallingBlocks}", 28, Rule.About, []),
        ($"{LevelType.Dragon}", 38, Rule.About, []),
    ];

    enum Rule
    {
        /// <summary>The median player should meet the feature within a few levels of the given level.</summary>
        About,

        /// <summary>Nobody may meet the feature before the given level, but any later level is fine.</summary>
        NotBefore,
    }

    public static IEnumerable<Verdict> Judge(List<Run> runs, int levels)
    {
        const int Slack = Milestones.LevelsEitherWay;
        foreach (var (name, level, rule, _) in Features.OrderBy(feature => feature.Level))
        {
            if (rule == Rule.About && level + Slack <= levels)
                yield return new(
                    $"{name}: at level",
                    Math.Min(levels + 1, Milestones.Median(runs, name)),
                    Math.Max(1, level - Slack),
                    level + Slack
                );
            else if (rule == Rule.NotBefore && runs.Where(run => run.Firsts.ContainsKey(name)).ToList() is [_, ..] met)
                yield return new($"{name}: at the earliest", met.Min(run => run.Firsts[name]), level, Math.Max(level, levels + 1));
        }
        if (levels >= LevelsOfAMonth)
            yield return new("features that nobody met", NeverMet(runs, levels).Count(), 0, 0);
    }

    /// <summary>The features that were due within the played levels, but that no player met.</summary>
    public static IEnumerable<string> NeverMet(List<Run> runs, int levels) =>
        Features.Where(it => it.Level <= levels && !runs.Exists(run => run.Firsts.ContainsKey(it.Name))).Select(it => it.Name);

    public void Look()
    {
        foreach (var (name, _, _, signs) in Features)
            if (!run.Firsts.ContainsKey(name) && signs.Any(driver.Sees))
                Note(name);
        // The menu's upgrade card looks the same for every item, so the item itself is checked.
        if (ProjectContext.Container.Get<UpgradePanelController>().GetPanel() is { IsVisible: true, ItemUpgrade.Item: DefenceItem })
            Note(BridgeUpgrade);
    }

    /// <summary>Notes, in the menu, the kind of the next level, the player's league, and the tiers of the items.</summary>
    public void TakeStock()
    {
        Note($"{ProjectContext.Container.Get<LevelManager>().GetLevelType(Day.Level)}");
        Note($"league {ProjectContext.Container.Get<LeagueManager>().CurrentLeagueIndex + 1}");
        foreach (var entry in TierErrand.All.Where(entry => entry.Stars > 0))
        {
            Note($"{Milestones.NameOf(entry)} {entry.Stars}");
            if (entry.Kind == ItemType.Drone)
                Note(FirstDrone);
        }
    }

    void Note(string name) => run.Firsts.TryAdd(name, Day.Level);
}
