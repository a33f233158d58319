/*
 * Loads the screens and holds back actions that need a finished start-up. PreloadAsync only sets
 * IsReady; the actions queued by RunWhenReady run when CompleteStartup is called, and later ones
 * run at once.
 */
namespace Tumbrix.Ui.Shared;

/// <summary>Prepares the screens behind the splash. Work that needs the menu waits until start-up is complete.</summary>
public sealed class UiPreloader(IUiManager uiManager, UISettings runtimeSettings) : IDisposable
{
    Action? pendingActions;
    bool isStartupComplete;

    public bool IsReady { get; private set; }

    public async Task PreloadAsync(CancellationToken token)
    {
        var templates = StartupScreens.LoadOnDemandTemplatesAsync(runtimeSettings, token);
        await uiManager.PreloadAsync(token);
        await templates;
        IsReady = true;
    }

    public void RunWhenReady(Action action)
    {
        if (isStartupComplete)
            action();
        else
            pendingActions += action;
    }

    public void CompleteStartup()
    {
        var due = pendingActions;
        // The queue is emptied and the flag set before the actions run, so an action that calls
        // RunWhenReady isn't queued for good.
        pendingActions = null;
        isStartupComplete = true;
        Guard.Raise(due);
    }

    public void Dispose() => UiFrameworkBootstrapper.Dispose(uiManager);
}
