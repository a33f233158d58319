/*
 * Keeps child states by type and moves between them. GoTo deactivates the old child, activates the
 * new one and only then announces the change. Activation may enter a default grandchild, so the
 * inner change is announced before the outer one.
 */
namespace Tumbrix.Core.States;

/// <summary>A set of interface states, one of which is the current state.</summary>
public abstract class UIStateStorage
{
    readonly Dictionary<Type, UIState> states = [];

    public UIState? CurrentState { get; private set; }
    public UIState? PreviousState { get; private set; }

    public void GoTo<T>()
        where T : UIState => GoTo(typeof(T));

    public virtual void GoTo(Type type)
    {
        // Throws if the type was not registered with Add.
        var next = states[type];
        if (next == CurrentState)
            return;

        var previous = PreviousState = CurrentState;
        CurrentState = next;
        previous?.Deactivate();
        next.Activate();
        Announce(previous, next);
    }

    internal abstract void Announce(UIState? previous, UIState next);

    protected T Add<T>()
        where T : UIState, new()
    {
        var state = new T { Storage = this };
        states.Add(typeof(T), state);
        return state;
    }
}
