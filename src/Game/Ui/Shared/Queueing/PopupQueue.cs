namespace Tumbrix.Ui.Shared.Queueing;

/// <summary>The registered popups, those that wait for their turn, and those reserved for the next occasion.</summary>
sealed class PopupQueue(IUiManager uiManager, PopupCooldowns cooldowns)
{
    readonly OrderedDictionary<Type, ManageablePopupInfo> popupInfos = [];
    readonly List<QueueablePopupInfo> currentPopupQueue = [];
    readonly List<QueueablePopupInfo> nextPopupQueue = [];
    int placesLeftAtLaunch;

    public bool IsEmpty => currentPopupQueue.Count == 0;

    public void Register(ManageablePopupInfo popup) => popupInfos[popup.Type] = popup;

    public void Unregister(Type type) => popupInfos.Remove(type);

    public void ResetCooldown(Type type)
    {
        if (Registered(type) is not null)
            cooldowns.Reset(type);
    }

    public void Reserve(QueueablePopupInfo entry)
    {
        if (Registered(entry.Type) is not null && CanJoin(entry) && !nextPopupQueue.Contains(entry))
            nextPopupQueue.Add(entry);
    }

    public void Push(QueueablePopupInfo entry, bool ignoreCooldown)
    {
        if (
            Registered(entry.Type) is { Settings.ShowOnEventEmerge: true } popup
            && CanJoin(entry)
            && (ignoreCooldown || cooldowns.HasPassed(popup))
        )
            currentPopupQueue.Add(entry);
    }

    /// <summary>Adds the most urgent of the popups that are due or reserved. Reservations beyond the limit are dropped.</summary>
    public void Fill(ShowTrigger trigger, int limit)
    {
        // The copy lets features register or unregister popups while WantsToOpen asks them.
        var chosen = popupInfos
            .Values.ToList()
            .Where(popup => popup.WantsToOpen(trigger) && cooldowns.HasPassed(popup))
            .Select(popup => new QueueablePopupInfo(popup.Type, null))
            .ToList()
            .Union(nextPopupQueue)
            .Where(CanJoin)
            .OrderBy(entry => popupInfos[entry.Type].Settings.Priority)
            .Take(limit)
            .ToList();
        currentPopupQueue.AddRange(chosen);
        nextPopupQueue.Clear();
        if (trigger == ShowTrigger.GameLaunch)
            placesLeftAtLaunch = limit - chosen.Count;
    }

    public void JoinLaunch(QueueablePopupInfo entry)
    {
        if (placesLeftAtLaunch < 1 || Registered(entry.Type) is not { } popup)
            return;
        if (!popup.WantsToOpen(ShowTrigger.GameLaunch) || !cooldowns.HasPassed(popup) || !CanJoin(entry))
            return;
        placesLeftAtLaunch--;
        currentPopupQueue.Add(entry);
    }

    /// <summary>Empties the queue. Reservations for the next occasion stay.</summary>
    public void Clear()
    {
        currentPopupQueue.Clear();
        placesLeftAtLaunch = 0;
    }

    /// <summary>
    /// Removes a popup that has opened, so that it doesn't open again. Popups with <c>ManualOpenOnly</c> stay in the queue.
    /// </summary>
    public void Withdraw(Type type)
    {
        if (popupInfos.GetValueOrDefault(type) is not { ManualOpenOnly: true })
            currentPopupQueue.RemoveAll(entry => entry.Type == type);
    }

    /// <summary>
    /// Takes the first popup out of the queue and returns its type. The popup is opened, unless it was unregistered meanwhile.
    /// </summary>
    public Type OpenNext()
    {
        var (type, open) = currentPopupQueue[0];
        currentPopupQueue.RemoveAt(0);
        if (popupInfos.TryGetValue(type, out var popup))
        {
            cooldowns.Begin(type);
            Guard.Run(open ?? popup.CustomOpenMethod ?? (() => uiManager.Open(type).Forget()));
        }
        return type;
    }

    public bool IsOpen(Type type) => uiManager.IsOpenPending(type) || uiManager.IsVisible(type) || uiManager.IsShown(type);

    bool CanJoin(QueueablePopupInfo entry) =>
        popupInfos.TryGetValue(entry.Type, out var popup)
        && (popup.ManualOpenOnly || !IsOpen(entry.Type))
        && !currentPopupQueue.Contains(entry);

    ManageablePopupInfo? Registered(Type type)
    {
        if (!popupInfos.TryGetValue(type, out var popup))
            Log.Error($"Popup is not registered! Popup Type: {type.FullName}");
        return popup;
    }
}
