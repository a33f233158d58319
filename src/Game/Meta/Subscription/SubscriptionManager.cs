namespace Tumbrix.Meta.Subscription;

/// <summary>The weekly subscription.</summary>
[NotYet("Nobody is a member.")]
public sealed class SubscriptionManager
{
    public bool IsSubscriptionActive => false;

    /// <summary>Does nothing until the manager is initialised.</summary>
    public void CheckForMembership() { }
}
