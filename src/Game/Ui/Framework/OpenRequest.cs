namespace Tumbrix.Ui.Framework;

/// <summary>One call to open a screen, and those who wait for its outcome. Each is answered once.</summary>
sealed class OpenRequest(ScreenPropertiesBase? properties, bool skipTransition)
{
    readonly Promise<UIScreenBase?> outcome = new();
    CancellationTokenRegistration cancelling;
    bool isAnswered;

    public ScreenPropertiesBase? Properties => properties;
    public bool SkipTransition => skipTransition;
    public bool HasFailed { get; private set; }

    public Task<UIScreenBase?> AsTask(CancellationToken token)
    {
        cancelling = token.Register(() => outcome.TrySetCanceled(token));
        return outcome.Task;
    }

    /// <summary>Properties that the screen does not hold, being of a wrong type or replaced, have not been shown.</summary>
    public void Succeed(UIScreenBase screen) =>
        Answer(screen, screen.CurrentProperties == properties ? properties?.OnOpened : properties?.OnFailedToShow);

    public void Fail() => Answer(null, properties?.OnFailedToShow);

    /// <summary>Ends the wait without calling the properties back.</summary>
    public void Abandon() => Answer(null, null);

    void Answer(UIScreenBase? screen, Action? callback)
    {
        if (isAnswered)
            return;
        isAnswered = true;
        HasFailed = screen is null;
        cancelling.Dispose();
        Guard.Run(callback);
        outcome.TrySetResult(screen);
    }
}
