using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Refunds.Screens;

/// <summary>One refund: its amounts, the keys of its texts, and what grants it.</summary>
public sealed class RefundPopupProperties(
    SuperNumber diamondsCount,
    SuperNumber coinsCount,
    string title,
    string description,
    string info,
    string analyticsPopupName,
    Action onComplete
) : GameScreenProperties
{
    public SuperNumber DiamondsCount => diamondsCount;
    public SuperNumber CoinsCount => coinsCount;
    public string Title => title;
    public string Description => description;
    public string Info => info;
    public string AnalyticsPopupName => analyticsPopupName;
    public Action OnComplete => onComplete;

    /// <summary>False once it has been claimed, by whichever popup.</summary>
    public Func<bool> IsOwed { get; init; } = () => true;
}
