namespace Tumbrix.Foundations.Utils;

/// <summary>The running game never uses this class, so a change to it has no visible effect.</summary>
/// <param name="reason">Why nothing uses the class, or what the game uses instead.</param>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct)]
sealed class UnusedAttribute(string reason) : Attribute
{
    public string Reason => reason;
}
