namespace Tumbrix.Meta.MapEvent.Server;

/// <summary>The result of joining or finishing the event.</summary>
public readonly record struct MapOperationResult(bool Success, string ErrorMessage)
{
    internal static MapOperationResult FromSuccess() => new(true, "");

    internal static MapOperationResult FromFailure(string message) => new(false, message);
}
