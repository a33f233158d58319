/*
 * Holds the default limits and category rules that the popup queue works by. A feature registers a
 * popup under a category id, and an id without a match here is logged and the popup stays
 * unregistered. When the queue is filled, due and reserved popups are sorted by priority, lowest
 * first, and cut off at the limit for that occasion.
 */
namespace Tumbrix.Ui.Shared.Queueing;

/// <summary>Which popups may greet the player in the menu, when and how often.</summary>
public sealed class PopupQueueConfig : RemoteConfigs
{
    /// <summary>
    /// Places left over at launch stay open for popups that become ready late: if two are chosen of
    /// three, one more can join.
    /// </summary>
    [ShortKey("A")]
    public int MaxPopupsOnGameLaunch = 3;

    /// <summary>The limit for every occasion except the launch.</summary>
    [ShortKey("B")]
    public int MaxPopupsOnMenuEnter = 3;

    /// <summary>The configuration file replaces this list, so new categories go into the file.</summary>
    [ShortKey("C")]
    public PopupCategorySettings[] Popups =
    [
        Row("ITEM_UNLOCK", priority: 1, hours: 0, launch: true, menu: true),
        Row("MAP_EVENT_LAUNCH", priority: 10, hours: 8, launch: true, menu: true),
        Row("MAP_EVENT_FINISH", priority: 2, hours: 0, emerge: true),
        Row("ENDLEES_IAP", priority: 11, hours: 24, launch: true),
        Row("TOURNAMENT_INTRO", priority: 13, hours: 24, launch: true, menu: true),
        Row("TOURNAMENT_OVER", priority: 4, hours: 24),
        Row("PIGGY_RACE_LAUNCH", priority: 12, hours: 24, launch: true, menu: true),
        Row("PIGGY_RACE_FINISH", priority: 3, hours: 24, launch: true, menu: true),
        Row("IDLE_REWARD", priority: 14, hours: 12, launch: true),
        Row("TRADE_EVENT", priority: 15, hours: 24, launch: true),
        Row("PREDEFINED_TIMED_OFFER", priority: 9, hours: 6, emerge: true, launch: true),
        Row("SHARDS_TIMED_OFFER", priority: 9, hours: 6, emerge: true, launch: true),
        Row("STARTERPACK_TIMED_OFFER", priority: 9, hours: 20, emerge: true, launch: true),
        Row("DAILY_TIMED_OFFER", priority: 9, hours: 2, emerge: true, launch: true),
        Row("SKIN_TIMED_OFFER", priority: 9, hours: 2, emerge: true, launch: true),
        Row("SUBSCRIPTION_POPUP", priority: 101, hours: 48, emerge: true, launch: true),
        Row("UNDERPOWERED_OFFER", priority: 5, hours: 0, emerge: true),
        Row("REFUND_POPUP", priority: 0, hours: 0, emerge: true, launch: true, menu: true),
        Row("SIGNUPREWARD_POPUP", priority: 6, hours: 0, emerge: true, launch: true, menu: true),
    ];

    public override string MinVersion => "3.4.0.0";

    /// <summary>
    /// Leaves the flags for the battle tab and for closed popups false, so with these defaults only
    /// reserved popups join on those two occasions. A row without any flag, such as
    /// TOURNAMENT_OVER, can enter only by reservation, which skips the cooldown check. Zero hours
    /// means no waiting between openings.
    /// </summary>
    static PopupCategorySettings Row(string id, int priority, float hours, bool emerge = false, bool launch = false, bool menu = false) =>
        new()
        {
            Id = id,
            Priority = priority,
            ShowCooldownHours = hours,
            ShowOnEventEmerge = emerge,
            ShowOnGameLaunch = launch,
            ShowOnMenuEnter = menu,
        };
}
