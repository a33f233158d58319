namespace Tumbrix.Meta.Items.Screens.Previews;

/// <summary>An item's figures in the order in which they are shown, and the figures that only a later tier brings.</summary>
public sealed class StatSheet
{
    public List<StatLine> Lines { get; } = [];
    public List<StatPreview> Previews { get; } = [];
}

/// <summary>One figure. <paramref name="NextText"/> is the text after the next upgrade; some figures have none.</summary>
public sealed record StatLine(
    ItemLevelUpgradeStatType Type,
    string Text,
    string? NextText = null,
    string GainText = "",
    bool IsUpgradeable = false
)
{
    /// <summary>The number behind <see cref="Text"/>; 0 for a figure without <see cref="NextText"/>.</summary>
    public float Value { get; private init; }

    internal static StatLine Gain(ItemLevelUpgradeStatType type, float now, float next) =>
        new(type, StatText.Of(now), StatText.Of(next), StatText.Of(StatText.Gain(now, next)), next > now) { Value = now };
}

/// <param name="TierIndex">The first tier that has the figure, counted from 0.</param>
public sealed record StatPreview(ItemLevelUpgradeStatType Type, int TierIndex);
