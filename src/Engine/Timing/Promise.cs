namespace Tumbrix.Engine.Timing;

/// <summary>A task ended by hand. Code awaiting it goes on at its place in the frame, never inside the call that ends it.</summary>
public sealed class Promise() : TaskCompletionSource(Awaits.NeverInline());

/// <inheritdoc cref="Promise"/>
public sealed class Promise<T>() : TaskCompletionSource<T>(Awaits.NeverInline());
