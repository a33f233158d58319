namespace Tumbrix.Ui.Shared.Queueing;

/// <summary>Saves when each popup's cooldown began, and tells whether it has passed.</summary>
sealed class PopupCooldowns(PlayerDataManager playerDataManager, TimeManager timeManager)
{
    List<PopupData> Popups => playerDataManager.Get<PopupQueueData>().Popups;
    double Now => timeManager.DateTime.ToUnixTimestamp();

    public bool HasPassed(ManageablePopupInfo popup) =>
        Now >= (Find(popup.Type)?.LastOpenTimestamp ?? 0) + popup.Settings.ShowCooldownHours * TimeSpan.SecondsPerHour;

    public void Begin(Type type) => Save(type, Now);

    public void Reset(Type type) => Save(type, 0);

    /// <summary>Ignores the namespace, so that a popup keeps its cooldown when its class moves to another folder.</summary>
    PopupData? Find(Type type) => Popups.Find(popup => popup.TypeFullName.Split('.', '+')[^1] == type.Name);

    void Save(Type type, double timestamp)
    {
        if (Find(type) is not { } popup)
            Popups.Add(popup = new() { TypeFullName = type.FullName! });
        popup.LastOpenTimestamp = timestamp;
        playerDataManager.Save<PopupQueueData>();
    }
}
