namespace Tumbrix.Core.Signals;

/// <summary>The directory of signals, by which features hear of each other without calling each other.</summary>
public sealed class SignalHub
{
    readonly Dictionary<Type, ISignal> signals = [];

    /// <summary>The one signal of that class, made when it is first asked for.</summary>
    public T Get<T>()
        where T : ISignal, new()
    {
        if (!signals.TryGetValue(typeof(T), out var signal))
            signals[typeof(T)] = signal = new T();
        return (T)signal;
    }
}
