namespace Tumbrix.Core.Signals;

/// <summary>Gives access to the signals, through which features inform each other without direct calls.</summary>
public sealed class SignalHub
{
    readonly Dictionary<Type, ISignal> signals = [];

    /// <summary>Returns the only signal of this class. The first call creates the signal.</summary>
    public T Get<T>()
        where T : ISignal, new()
    {
        if (!signals.TryGetValue(typeof(T), out var signal))
            signals[typeof(T)] = signal = new T();
        return (T)signal;
    }
}
