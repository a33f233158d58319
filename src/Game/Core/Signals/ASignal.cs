namespace Tumbrix.Core.Signals;

/// <summary>A signal that carries nothing.</summary>
public abstract class ASignal : ABaseSignal<Action>
{
    public void Dispatch() => Listeners?.Invoke();
}

/// <summary>A signal that carries one value.</summary>
public abstract class ASignal<T1> : ABaseSignal<Action<T1>>
{
    public void Dispatch(T1 value) => Listeners?.Invoke(value);
}

/// <summary>A signal that carries two values.</summary>
public abstract class ASignal<T1, T2> : ABaseSignal<Action<T1, T2>>
{
    public void Dispatch(T1 first, T2 second) => Listeners?.Invoke(first, second);
}

/// <summary>A signal that carries three values.</summary>
public abstract class ASignal<T1, T2, T3> : ABaseSignal<Action<T1, T2, T3>>
{
    public void Dispatch(T1 first, T2 second, T3 third) => Listeners?.Invoke(first, second, third);
}

/// <summary>A signal that carries four values.</summary>
public abstract class ASignal<T1, T2, T3, T4> : ABaseSignal<Action<T1, T2, T3, T4>>
{
    public void Dispatch(T1 first, T2 second, T3 third, T4 fourth) => Listeners?.Invoke(first, second, third, fourth);
}
