using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Refunds.Screens;

/// <summary>One refund: its amounts, the keys of its texts, and the action that grants it.</summary>
sealed class RefundPopupProperties(
    SuperNumber diamondsCount,
    SuperNumber coinsCount,
    string title,
    string description,
    string info,
    string analyticsPopupName,
    Action onComplete
) : GameScreenProperties
{
    internal SuperNumber DiamondsCount => diamondsCount;
    internal SuperNumber CoinsCount => coinsCount;
    internal string Title => title;
    internal string Description => description;
    internal string Info => info;
    internal string AnalyticsPopupName => analyticsPopupName;
    internal Action OnComplete => onComplete;

    /// <summary>False once the refund has been claimed, even if another popup claimed it.</summary>
    public Func<bool> IsOwed { get; init; } = () => true;
}
