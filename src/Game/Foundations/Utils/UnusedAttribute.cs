namespace Tumbrix.Foundations.Utils;

/// <summary>Marks a class that the running game never uses. Changing such a class has no visible effect.</summary>
/// <param name="reason">Why nothing uses the class, or what the game uses instead.</param>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct)]
sealed class UnusedAttribute(string reason) : Attribute
{
    public string Reason => reason;
}
