using Tumbrix.Meta.Events;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Trade;

/// <summary>The trade event: when it is open, and its rates of exchange.</summary>
public sealed class TradeEventConfig : BaseTemporaryEventConfig
{
    /// <summary>The trades, in the order in which the screen lists them.</summary>
    [ShortKey("R"), Replace]
    public TradeRule[] TradeRules = [];

    public override string MinVersion => "3.9.0.0";
    public override string BuiltInJsonText => LocalCopyText;
}

public sealed class TradeRule
{
    [ShortKey("A")]
    public InventoryType From;

    [ShortKey("B")]
    public int QuantityFrom;

    [ShortKey("C")]
    public InventoryType To;

    [ShortKey("D")]
    public int QuantityTo;
}
