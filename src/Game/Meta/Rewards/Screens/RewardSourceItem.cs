/*
 * Holds the table of sources with their sprites and text keys, and draws one of them as a row with
 * a button. RewardSourcesPopupNew filters the table without sorting it, so the order of entries is
 * the order on screen, and a source without an entry gets no row. Show ties the row to one entry
 * and keeps the caller's callback for the button.
 */
namespace Tumbrix.Meta.Rewards.Screens;

/// <summary>One place that gives a currency, and the button that leads there.</summary>
sealed class RewardSourceItem : View
{
    /// <summary>The sources in the order in which the player sees them. Free ones come first.</summary>
    public static readonly IReadOnlyList<Look> Looks =
    [
        new(RewardSource.GameLevel, "nav/battle", "SOURCE_GAME_LEVEL"),
        new(RewardSource.BossChest, "chest/boss", "SOURCE_BOSS_CHEST"),
        new(RewardSource.DailyChest, "chest/wood", "SOURCE_DAILY_CHEST"),
        new(RewardSource.IdleReward, "idle/quick", "SOURCE_IDLE_REWARD"),
        new(RewardSource.Quests, "quest/list", "SOURCE_QUESTS"),
        new(RewardSource.LeagueChest, "nav/leagues", "SOURCE_LEAGUE_CHEST"),
        new(RewardSource.TournamentChest, "tournament/podium", "SOURCE_TOURNAMENT_CHEST"),
        new(RewardSource.PiggyRace, "piggy/pig", "SOURCE_PIGGY_RACE"),
        new(RewardSource.MapEvent, "nav/map", "SOURCE_MAP_EVENT"),
        new(RewardSource.TradeEvent, "trade/swap", "SOURCE_TRADE_EVENT"),
        new(RewardSource.ShopChest, "chest/gold", "SOURCE_SHOP_CHEST"),
        new(RewardSource.ShopCoins, "pack/coins-3", "SOURCE_SHOP_COINS"),
        new(RewardSource.Endless1, "offer/sign-ladder-1", "SOURCE_ENDLESS"),
        new(RewardSource.Subscription, "offer/sign-crown", "SOURCE_SUBSCRIPTION"),
        new(RewardSource.StarterPackTimedOffer, "offer/sign-starter", "PRODUCT_STARTER_PACK"),
        new(RewardSource.PredefinedTimedOffer, "offer/sign-unlock", "PRODUCT_SPECIAL_OFFER"),
        new(RewardSource.ShardsTimedOffer, "offer/sign-shards", "PRODUCT_SPECIAL_OFFER"),
        new(RewardSource.DailyTimedOffer, "offer/sign-daily", "PRODUCT_DAILY_OFFER"),
    ];

    Picture icon = null!;
    Label nameText = null!;
    /// <summary>
    /// Null until the first Show; a press before then does nothing.
    /// </summary>
    Action<RewardSource>? clickCallback;

    public RewardSource SourceType { get; private set; }

    /// <summary>
    /// The tap handler reads the callback and SourceType at the moment of the press, so it is
    /// attached once, and a reused row leads to the source it was last given.
    /// </summary>
    protected override Element Sketch() =>
        Card(
                icon = Icon("nav/battle", 124),
                nameText = Small().InPoints(40).Align(Anchor.Left).Grow(),
                Push(Neutral, "GO").AtLeast(0, Sizes.Target).Wide(210).Named("GoButton").OnTap(() => clickCallback?.Invoke(SourceType))
            )
            .Gaps(20)
            .Pad(20, 12, 18, 18);

    public void Show(Look look, Action<RewardSource> onGo)
    {
        SourceType = look.Source;
        clickCallback = onGo;
        icon.Sprite = look.Sprite;
        nameText.Say(look.TextKey);
        this.Named($"Source{look.Source}");
    }

    public override void Sample() => Show(Looks[0], _ => { });

    /// <summary>
    /// Text keys may repeat: PredefinedTimedOffer and ShardsTimedOffer share PRODUCT_SPECIAL_OFFER,
    /// so tell entries apart by Source.
    /// </summary>
    internal sealed record Look(RewardSource Source, string Sprite, string TextKey);
}
