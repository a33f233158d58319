namespace Tumbrix.Core.Signals;

/// <summary>One kind of event, handed out by the <see cref="SignalHub"/>.</summary>
public interface ISignal;
