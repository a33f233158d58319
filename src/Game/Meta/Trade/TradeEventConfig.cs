using Tumbrix.Meta.Events;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Trade;

/// <summary>The trade event: when it is open, and what it gives for what.</summary>
public sealed class TradeEventConfig : BaseTemporaryEventConfig
{
    /// <summary>In the order of the screen's rows.</summary>
    [ShortKey("R"), Replace]
    public TradeRule[] TradeRules = [];

    public override string MinVersion => "3.9.0.0";

    public override string BuiltInJsonText =>
        """
            {"A":true,"C":2,"PE":true,"DY":2024,"DM":4,"DD":24,"DH":0,"ED":119,"EP":7,"R":[
             {"A":160,"B":10,"C":169,"D":1},{"A":161,"B":10,"C":169,"D":1},{"A":162,"B":10,"C":169,"D":1},
             {"A":163,"B":10,"C":169,"D":1},{"A":164,"B":10,"C":169,"D":1},{"A":165,"B":10,"C":169,"D":1},
             {"A":166,"B":10,"C":169,"D":1},{"A":167,"B":10,"C":169,"D":1},{"A":168,"B":10,"C":169,"D":1}]}
            """;
}

/// <summary>One rate of exchange.</summary>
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
