namespace Tumbrix.Engine.Driving;

/// <summary>Thrown when a test or a script can't go on.</summary>
public sealed class DriverException(string message) : Exception(message);
