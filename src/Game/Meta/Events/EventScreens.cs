using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Events;

/// <summary>Closes the screens of an event.</summary>
public static class EventScreens
{
    /// <summary>A screen that is still opening is closed as soon as it has opened.</summary>
    public static void CloseIncludingPendingOpen<T>(this IUiManager uiManager)
        where T : UIScreenBase
    {
        if (uiManager.IsOpenPending<T>())
            App.Start(CloseLater());
        else
            uiManager.Close<T>();

        IEnumerator<Wait> CloseLater()
        {
            yield return Wait.Until(() => !uiManager.IsOpenPending<T>());
            uiManager.Close<T>();
        }
    }
}
