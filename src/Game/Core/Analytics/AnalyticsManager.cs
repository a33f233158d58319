/*
 * Turns the game's signals into analytics events and hands them to TamsekKelto. Init subscribes
 * the handlers, while other code calls Send or SendWithLevel directly. The change from StartPlay
 * to Playing stores the level and the time, and the change to GameOver or LevelComplete reads them
 * for "game_finish". Just before that event goes out, OnGameEnding passes its dictionary to
 * subscribers such as GameEndReport, which must have subscribed by then.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Core.Analytics;

/// <summary>
/// Sends the game's analytics events. Many events are built by extension members in the folder of their feature, for example in
/// <c>StoreAnalytics</c>.
/// </summary>
public sealed class AnalyticsManager : IInitializable
{
    /// <summary>The goods and kinds of payment that the analytics events name.</summary>
    public enum Currency
    {
        /// <summary>
        /// The numbers are written out, so adding or moving an entry leaves the others' values
        /// unchanged.
        /// </summary>
        None = -1,
        Coin = 0,
        Diamond = 1,
        ExtraLife = 2,
        Vuvarur = 3,
        BoosterExtraCannon = 4,
        BoosterShield = 5,
        BoosterDoubleDamage = 6,
        BoosterFastCharge = 7,
        MapMetal = 8,
        Free = 9,
        RV = 10,
        ShardAbilityBarrier = 11,
        ShardAbilityShockWave = 12,
        ShardAbilityTurret = 13,
        ShardWeaponDefault = 14,
        ShardWeaponBoomerang = 15,
        ShardWeaponSaw = 16,
        ShardWeaponShotgun = 17,
        ShardUltimateBfg = 18,
        ShardUltimateLaser = 19,
        ShardSpectral = 20,
        BoosterDestroyExplosion = 21,
        BoosterHuntersMark = 22,
        KeyChestSilver = 23,
        KeyChestGold = 24,
    }

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    /// <summary>
    /// The level and the time at the latest change from StartPlay to Playing. Other state changes
    /// leave both alone, so time spent in states between start and end counts towards the seconds.
    /// </summary>
    int playedLevel;
    double playedSince;

    /// <summary>Raised just before "game_finish" is sent, so that features can add their own values to that event.</summary>
    public event Action<Dictionary<string, object>>? OnGameEnding;

    /// <summary>
    /// Read from the record at each access, so it follows a change of the saved data at once.
    /// </summary>
    public int Level => Record<LevelData>().Level;

    /// <summary>The value of <see cref="Level"/> when the latest game started. A win can raise <see cref="Level"/>.</summary>
    internal int PlayedLevel => playedLevel;

    public void Init()
    {
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
        signalHub.Get<FinishInterstitial>().AddListener(() => CountAdvert("show_interstitial"));
        signalHub.Get<FinishRewarded>().AddListener(() => CountAdvert("show_rewarded"));
        signalHub.Get<SecondChanceRequestedSignal>().AddListener(this.OnSecondChance);
        signalHub.Get<RetryRequestedSignal>().AddListener(() => SendWithLevel("second_chance_declined"));
        signalHub.Get<CannonShieldBrokenSignal>().AddListener(() => SendWithLevel("shield_broken"));
        signalHub.Get<EquippedItemWithPrevious>().AddListener(this.OnItemSwapped);
        signalHub.Get<ItemSkinEquippedSignal>().AddListener((item, skinId) => this.SendSkinEvent("equip_skin", item, skinId));
        signalHub.Get<ItemSkinUnlockedSignal>().AddListener((item, skinId) => this.SendSkinEvent("unlock_skin", item, skinId));
    }

    /// <summary>
    /// Sends the values as given and adds no level; an event that needs the current one goes
    /// through SendWithLevel, which copies the dictionary and replaces any "level" in it.
    /// </summary>
    public void Send(string name, Dictionary<string, object>? context = null) => TamsekKelto.TrackCustomEventWithContext(name, context);

    /// <summary>Sends an event with the level that the player is on.</summary>
    public void SendWithLevel(string name, Dictionary<string, object>? context = null) =>
        Send(name, new(context ?? []) { ["level"] = Level });

    internal void OnAppOpened() =>
        Send(
            "app_open_balance",
            new()
            {
                ["coin"] = Balance(InventoryType.Coin),
                ["diamond"] = Balance(InventoryType.Diamond),
                ["is_fs_grace_active"] = !Record<AdsData>().IsInterGradePeriodOver,
            }
        );

    public void OnAppOpenedByNotification(string id, string message) =>
        SendWithLevel("app_open_notification", new() { ["notification_name"] = id, ["notification_description"] = message });

    public void ChangeLanguage(string languageKey) => SendWithLevel("change_language", new() { ["language_key"] = languageKey });

    internal T Record<T>()
        where T : class, ISavedRecord => playerDataManager.Get<T>();

    internal long Stat(StatType type) => Record<StatData>().Get(type);

    double Balance(InventoryType type) => SuperNumber.AnalyticsDecimalAbs(Record<InventorySuperData>().Get(type));

    void CountAdvert(string name)
    {
        // The counter's key is the event's name in capitals, SHOW_REWARDED for example, so
        // renaming the event also changes the counter it uses.
        var count = AnalyticsStorageHelper.Count(name.ToUpperInvariant());
        SendWithLevel(name, new() { ["count"] = count });
        // These counts send a second event with the number in its name: the tenth rewarded advert
        // sends "show_rewarded" and "show_rewarded_10", the eleventh only the first.
        if (count is 10 or 50 or 100)
            SendWithLevel($"{name}_{count}");
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        // Entering Playing from any state but StartPlay continues the same game, so it must
        // neither count a new game nor reset the start time.
        if (previous == GameState.StartPlay && next == GameState.Playing)
        {
            playedLevel = Level;
            playedSince = Time.RealNow;
            SendWithLevel("game_start", new() { ["game_count"] = AnalyticsStorageHelper.CountGame() });
        }
        else if (next is GameState.GameOver or GameState.LevelComplete)
        {
            // Carries the stored level and goes out through Send. SendWithLevel would put the
            // current level in its place, so a win on level 7 that has raised the level would be
            // reported as 8.
            Dictionary<string, object> context = new()
            {
                ["level"] = playedLevel,
                ["win"] = next == GameState.LevelComplete,
                ["seconds"] = (int)(Time.RealNow - playedSince),
            };
            // Subscribers write into this same dictionary, so raising the event after Send would
            // be too late for their values.
            Guard.Raise(OnGameEnding, context);
            Send("game_finish", context);
        }
    }
}
