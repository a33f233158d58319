namespace Tumbrix.Meta.Trade;

/// <summary>The trade event.</summary>
[NotYet("There is no trade event.")]
public sealed class TradeEventManager
{
    public bool IsActive() => false;

    public void UpdateEvent() { }
}
