using System.Globalization;

namespace Tumbrix.Meta.Trade;

/// <summary>How many trades the player has chosen. The number can also be typed as an amount of shards.</summary>
sealed class TradeAmount(TradeRule rule, SuperNumber owned)
{
    public int Maximum { get; } = (int)Math.Min((long)owned / rule.QuantityFrom, int.MaxValue / rule.QuantityFrom);

    public int Trades
    {
        get => Math.Min(field, Maximum);
        set => field = Math.Max(0, value);
    } = int.MaxValue;

    public int Price => Trades * rule.QuantityFrom;
    public long Income => (long)Trades * rule.QuantityTo;

    /// <summary>How many whole trades the typed amount is enough for; null if the text is no number.</summary>
    public long? WholeTradesIn(string text) => Parse(text) is { } shards ? (long)Math.Floor((double)shards / rule.QuantityFrom) : null;

    /// <summary>Rounds the typed amount of shards to whole trades. A text that is no number changes nothing.</summary>
    public void Enter(string text)
    {
        if (Parse(text) is { } shards)
            Trades = int.CreateSaturating(Math.Round((double)shards / rule.QuantityFrom));
    }

    static long? Parse(string text) =>
        long.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out long number) ? number : null;
}
