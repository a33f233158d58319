namespace Tumbrix.Meta.MapEvent.Server;

/// <summary>How joining or finishing went, for the screen that asked.</summary>
public readonly record struct MapOperationResult(bool Success, string ErrorMessage)
{
    internal static MapOperationResult FromSuccess() => new(true, "");

    internal static MapOperationResult FromFailure(string message) => new(false, message);
}
