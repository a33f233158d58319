/*
 * Moves one screen from Closed through Opening, Opened and Closing back to Closed, raising an
 * event at each change. The work runs inside Step; calls to Open or Close that arrive meanwhile
 * are queued in postponed and replayed when the outermost step ends. BeginOpening and BeginClosing
 * give Animate a finishing method, which runs as a step of its own when the transition ends.
 * Openers wait in awaitingOpened until the screen is open or destroyed. Handlers may destroy the
 * screen, so the code tests isGone after calling them.
 */
namespace Tumbrix.Ui.Framework;

/// <summary>
/// Takes one screen through the steps of its life cycle. If a step opens or closes the same screen, that call waits for the end of the
/// step. A screen that is closing can't be opened.
/// </summary>
sealed class ScreenCycle(UIScreenBase screen, ScreenInfo info, ScreenLayerInfo layer, UIFrame frame)
{
    readonly Queue<OpenRequest> awaitingOpened = [];
    /// <summary>
    /// A null Opening stands for a call to Close.
    /// </summary>
    readonly Queue<(OpenRequest? Opening, bool SkipTransition)> postponed = [];
    UITransition? transition;
    /// <summary>
    /// Set only while a transition is unfinished; it also identifies the current one.
    /// </summary>
    Action? endTransition;
    bool isInStep;
    bool hasClosed;
    bool isGone;

    public UIScreenBase Screen => screen;
    public ScreenInfo Info => info;
    public ScreenLayerInfo Layer => layer;
    public bool BlocksInput { get; private set; }

    UIElementState State => screen.ElementState;

    public void Create() => Step(() => Raise(UIElementEvent.Created));

    public void Open(OpenRequest request)
    {
        // This test comes before the one for isInStep, so opening from a Closing handler fails at
        // once. From a Closed handler the state is already Closed, so the request is postponed and
        // then reopens the screen.
        if (isGone || State == UIElementState.Closing)
            request.Fail();
        else if (isInStep)
            postponed.Enqueue((request, false));
        else if (State == UIElementState.Closed)
            Step(() => BeginOpening(request));
        else
            Step(() => Update(request));
    }

    public void Close(bool skipTransition)
    {
        if (isInStep)
            postponed.Enqueue((null, skipTransition));
        else if (screen.IsVisible)
            Step(() => BeginClosing(skipTransition));
    }

    public void Unblock()
    {
        BlocksInput = false;
        frame.RefreshBlockers();
    }

    /// <summary>
    /// Ends the transition of a screen that has become inactive. Animators stop on an inactive object, so the transition might never end.
    /// </summary>
    public void EndStalledTransition()
    {
        if (endTransition is not null && !screen.Object.IsActiveInTree)
            Step(CutTransitionShort);
    }

    public void OnScreenDestroyed()
    {
        // Read before the state changes below. A screen destroyed while shown skips FinishClosing,
        // so its OnClosed is still owed.
        var unanswered = screen.IsShown ? screen.CurrentProperties?.OnClosed : null;
        isGone = true;
        endTransition = null;
        screen.ElementState = UIElementState.Closed;
        frame.Remove(this);
        Raise(UIElementEvent.Destroyed);

        bool isGameOver = !frame.IsAlive();
        foreach (var request in awaitingOpened.Concat(postponed.Select(call => call.Opening).OfType<OpenRequest>()))
        {
            // Abandon ends the wait without running callbacks when the frame is gone too; Fail
            // runs OnFailedToShow.
            if (isGameOver)
                request.Abandon();
            else
                request.Fail();
        }
        if (!isGameOver)
            Guard.Run(unanswered);
    }

    void Step(Action step)
    {
        // Steps can nest: with a skipped transition, FinishOpening runs inside BeginOpening's
        // step. Restoring the old value leaves the queue to the outermost step.
        bool wasInStep = isInStep;
        isInStep = true;
        Guard.Run(step);
        isInStep = wasInStep;
        while (!isInStep && !isGone && postponed.TryDequeue(out var call))
        {
            if (call.Opening is { } request)
                Open(request);
            else
                Close(call.SkipTransition);
        }
        // Checked after the queue is drained, because a postponed opening clears hasClosed and so
        // keeps the screen. A screen that was only created is Closed as well, but hasClosed is
        // false.
        if (info.DestroyOnClose && hasClosed && !isInStep)
            screen.Object.Destroy();
    }

    void BeginOpening(OpenRequest request)
    {
        awaitingOpened.Enqueue(request);
        hasClosed = false;
        // Without this, a request with no properties, or with refused ones, would inherit those of
        // the previous opening.
        screen.CurrentProperties = null;
        Assign(request.Properties);
        frame.BringForward(this);
        Enter(UIElementState.Opening);
        Raise(UIElementEvent.Opening);
        Animate(request.SkipTransition, FinishOpening);
    }

    void Update(OpenRequest request)
    {
        awaitingOpened.Enqueue(request);
        if (Assign(request.Properties))
            screen.RunPropertiesUpdated();
        // During Opening the request stays queued, and FinishOpening answers it.
        if (State == UIElementState.Opened)
            AnswerOpeners();
    }

    void FinishOpening()
    {
        Enter(UIElementState.Opened);
        Raise(UIElementEvent.Opened);
        AnswerOpeners();
    }

    void BeginClosing(bool skipTransition)
    {
        // Finishes an unfinished opening first, so Opened is raised before Closing and the openers
        // get their answer.
        CutTransitionShort();
        if (isGone)
            return;
        Enter(UIElementState.Closing);
        Raise(UIElementEvent.Closing);
        Animate(skipTransition, FinishClosing);
    }

    void FinishClosing()
    {
        screen.Object.IsActive = false;
        if (isGone)
            return;
        hasClosed = true;
        Enter(UIElementState.Closed);
        Raise(UIElementEvent.Closed);
        Guard.Run(screen.CurrentProperties?.OnClosed);
    }

    void Enter(UIElementState state)
    {
        screen.ElementState = state;
        BlocksInput = state is UIElementState.Opening or UIElementState.Closing;
        if (state == UIElementState.Opening)
            screen.Object.IsActive = true;
        frame.RefreshBlockers();
    }

    void Raise(UIElementEvent step)
    {
        // Once a handler destroys the screen, the remaining handlers and the screen's own hook are
        // skipped. Destroyed is exempt because isGone is already set when it is raised.
        bool IsDue() => !isGone || step == UIElementEvent.Destroyed;

        foreach (var handler in Delegate.EnumerateInvocationList(frame.Handlers[(int)step]))
        {
            if (IsDue())
                Guard.Run(handler, screen);
        }
        if (IsDue())
            screen.RunHook(step);
    }

    bool Assign(ScreenPropertiesBase? properties)
    {
        if (properties is null)
            return false;
        if (screen.TryAssignProperties(properties))
        {
            screen.CurrentProperties = properties;
            return true;
        }
        Log.Error($"[UIFrame] Properties passed have wrong type! ({properties.GetType()} is not valid for {info.Type})");
        return false;
    }

    void AnswerOpeners()
    {
        // If A and then B pass properties during one opening, B's replace A's: A gets
        // OnFailedToShow and B gets OnOpened. If a callback destroys the screen, OnScreenDestroyed
        // answers the rest.
        while (!isGone && awaitingOpened.TryDequeue(out var request))
            request.Succeed(screen);
    }

    void Animate(bool skip, Action finish)
    {
        if (isGone)
            return;
        // A transition may call back late, twice or after the next one has begun. Only the first call of the current transition counts.
        Action end = null!;
        endTransition = end = () =>
        {
            if (!ReferenceEquals(endTransition, end))
                return;
            endTransition = null;
            Step(finish);
        };
        try
        {
            // An inactive screen gets no transition, since its animation might never end; it
            // finishes at once.
            transition = skip || !screen.Object.IsActiveInTree ? null : screen.Transition;
            if (transition is null)
                end();
            else if (State == UIElementState.Opening)
                transition.AnimateOpen(screen.Transform, end);
            else
                transition.AnimateClose(screen.Transform, end);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"[UIFrame] The transition of {info.Type.Name}");
            // Finishes the change anyway, or the screen would stay in Opening or Closing and keep
            // blocking input.
            end();
        }
    }

    void CutTransitionShort()
    {
        if (endTransition is not { } end)
            return;
        Guard.Run(transition!.Abort);
        // PopTransition already calls back when aborted, which makes this second call do nothing.
        // It is needed for a transition that stops silently.
        end();
    }
}
