namespace Tumbrix.Engine.Timing;

/// <summary>A task that is ended by hand. Its waiters go on in the frame's place for them, never inside the call that ends it.</summary>
public sealed class Promise() : TaskCompletionSource(Awaits.NeverInline());

/// <inheritdoc cref="Promise"/>
public sealed class Promise<T>() : TaskCompletionSource<T>(Awaits.NeverInline());
