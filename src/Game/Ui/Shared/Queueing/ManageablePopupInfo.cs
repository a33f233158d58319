namespace Tumbrix.Ui.Shared.Queueing;

/// <summary>A popup as its feature has registered it.</summary>
sealed record ManageablePopupInfo(
    Type Type,
    PopupCategorySettings Settings,
    Func<bool> CanOpen,
    Action? CustomOpenMethod,
    bool ManualOpenOnly
)
{
    /// <summary>
    /// Whether the popup should open now. If the check throws, the popup is left out and the other popups are still checked.
    /// </summary>
    public bool WantsToOpen(ShowTrigger trigger)
    {
        bool canOpen = false;
        if (!ManualOpenOnly && Settings.ShowsOn(trigger))
            Guard.Run(() => canOpen = CanOpen());
        return canOpen;
    }
}

/// <summary>An entry of the popup queue, which may have its own way to open the popup.</summary>
readonly record struct QueueablePopupInfo(Type Type, Action? OverridenCustomOpenMethod);
