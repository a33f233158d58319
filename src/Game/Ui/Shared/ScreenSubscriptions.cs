namespace Tumbrix.Ui.Shared;

/// <summary>For services that watch all screens.</summary>
static class ScreenSubscriptions
{
    public static void Add(this Subscriptions subscriptions, IUiManager uiManager, UIElementEvent step, Action<UIScreenBase> handler)
    {
        void Hear(UIElementBase element)
        {
            if (element is UIScreenBase screen)
                handler(screen);
        }

        uiManager.AddEventForAllElements(step, Hear);
        subscriptions.OnClear(() => uiManager.RemoveEventForAllElements(step, Hear));
    }
}
