/*
 * Gives signals a typed Dispatch for zero to four values. Each class picks the matching Action
 * type for ABaseSignal, which keeps the listeners, and Dispatch calls them synchronously,
 * returning after the last one.
 */
namespace Tumbrix.Core.Signals;

public abstract class ASignal : ABaseSignal<Action>
{
    /// <summary>
    /// Listeners is null while nobody listens, and the dispatch then does nothing.
    /// </summary>
    public void Dispatch() => Listeners?.Invoke();
}

public abstract class ASignal<T1> : ABaseSignal<Action<T1>>
{
    public void Dispatch(T1 value) => Listeners?.Invoke(value);
}

public abstract class ASignal<T1, T2> : ABaseSignal<Action<T1, T2>>
{
    public void Dispatch(T1 first, T2 second) => Listeners?.Invoke(first, second);
}

public abstract class ASignal<T1, T2, T3> : ABaseSignal<Action<T1, T2, T3>>
{
    public void Dispatch(T1 first, T2 second, T3 third) => Listeners?.Invoke(first, second, third);
}

public abstract class ASignal<T1, T2, T3, T4> : ABaseSignal<Action<T1, T2, T3, T4>>
{
    public void Dispatch(T1 first, T2 second, T3 third, T4 fourth) => Listeners?.Invoke(first, second, third, fourth);
}
