namespace Tumbrix.Engine.Timing;

/// <summary>A task that code ends with a call. Code that awaits the task continues later, never inside that call.</summary>
public sealed class Promise() : TaskCompletionSource(Awaits.NeverInline());

/// <inheritdoc cref="Promise"/>
public sealed class Promise<T>() : TaskCompletionSource<T>(Awaits.NeverInline());
