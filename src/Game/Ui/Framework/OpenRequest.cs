namespace Tumbrix.Ui.Framework;

/// <summary>
/// One call to open a screen. Its outcome is reported at most once, through the callbacks of the properties and through a task.
/// </summary>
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

    /// <summary>
    /// Calls <c>OnFailedToShow</c> instead of <c>OnOpened</c> if the screen has refused or replaced the properties of this call.
    /// </summary>
    public void Succeed(UIScreenBase screen) =>
        Answer(screen, screen.CurrentProperties == properties ? properties?.OnOpened : properties?.OnFailedToShow);

    public void Fail() => Answer(null, properties?.OnFailedToShow);

    /// <summary>Ends the wait without calling the callbacks of the properties.</summary>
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
