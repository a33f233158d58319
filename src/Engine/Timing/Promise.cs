namespace Tumbrix.Engine.Timing;

/// <summary>A task ended by hand. Code that awaits it continues later, never inside the call that ends the task.</summary>
public sealed class Promise() : TaskCompletionSource(Awaits.NeverInline());

/// <inheritdoc cref="Promise"/>
public sealed class Promise<T>() : TaskCompletionSource<T>(Awaits.NeverInline());
