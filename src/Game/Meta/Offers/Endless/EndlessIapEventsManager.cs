namespace Tumbrix.Meta.Offers.Endless;

/// <summary>Keeps both ladders of rewards up to date, and finds the one that a bought product belongs to.</summary>
public sealed class EndlessIapEventsManager : IInitializable
{
    const float UpdateSeconds = 1;

    [Inject]
    readonly EndlessIap1Manager? endlessIap1Manager;

    [Inject]
    readonly EndlessIap2Manager? endlessIap2Manager;

    EndlessIapBaseManager? lastVisibleManager;

    EndlessIapBaseManager[] Ladders =>
        field ??= [.. new EndlessIapBaseManager?[] { endlessIap1Manager, endlessIap2Manager }.OfType<EndlessIapBaseManager>()];

    public void Init() => App.Start(KeepUpToDate());

    internal bool IsActive() => Array.Exists(Ladders, ladder => ladder.IsActive());

    public void UpdateEvent()
    {
        foreach (var ladder in Ladders)
            ladder.UpdateEvent();
    }

    /// <inheritdoc cref="EndlessIapBaseManager.ScheduleNotifications"/>
    public void TryScheduleNotifications(Action<TimeSpan, string, string> schedule)
    {
        foreach (var ladder in Ladders)
            ladder.ScheduleNotifications(schedule);
    }

    /// <summary>False when no ladder sells the product.</summary>
    public bool ClaimReward(string iapId)
    {
        var owner = GetIapOwner(iapId);
        owner?.ClaimReward(iapId);
        return owner is not null;
    }

    /// <summary>The ladder in which the player most likely bought the product. Both ladders can sell it.</summary>
    internal EndlessIapBaseManager? GetIapOwner(string iapId) =>
        Ladders
            .Where(ladder => Array.Exists(ladder.Config.Slots, slot => slot.IapId == iapId))
            .MaxBy(ladder => (ladder.IsPopupVisible, ladder.CurrentSlot?.IapId == iapId, ladder == lastVisibleManager, ladder.IsActive()));

    IEnumerator<Wait> KeepUpToDate()
    {
        while (true)
        {
            yield return Wait.Seconds(UpdateSeconds);
            lastVisibleManager = Array.Find(Ladders, ladder => ladder.IsPopupVisible) ?? lastVisibleManager;
            UpdateEvent();
        }
    }
}
