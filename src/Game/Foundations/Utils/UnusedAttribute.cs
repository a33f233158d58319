namespace Tumbrix.Foundations.Utils;

/// <summary>The running game never uses this class, so a change to it has no visible effect.</summary>
/// <param name="reason">Why, or what the game has in its place.</param>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct)]
sealed class UnusedAttribute(string reason) : Attribute
{
    public string Reason => reason;
}
