namespace Tumbrix.Meta.Refunds;

/// <summary>Pays back what was spent on things that have left the game.</summary>
[NotYet("Nothing is refunded.")]
public sealed class RefundManager
{
    /// <summary>Called by the loader once the menu is there, not by the installer.</summary>
    public void Init() { }
}
