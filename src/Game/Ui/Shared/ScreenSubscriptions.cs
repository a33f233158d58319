/*
 * Pairs the registration with its removal, which runs on clearing the subscriptions and needs the
 * same step and handler instances.
 */
namespace Tumbrix.Ui.Shared;

/// <summary>Subscribes to an event of all screens.</summary>
static class ScreenSubscriptions
{
    public static void Add(this Subscriptions subscriptions, IUiManager uiManager, UIElementEvent step, Action<UIScreenBase> handler)
    {
        uiManager.AddEventForAllElements(step, handler);
        subscriptions.OnClear(() => uiManager.RemoveEventForAllElements(step, handler));
    }
}
