namespace Tumbrix.Meta.Items.Screens.Previews;

/// <summary>Writes one item's <see cref="StatSheet"/>. If computing a figure throws an exception, only that figure is left out.</summary>
public sealed class StatWriter(AItem item, FormulaCalculator formulaCalculator, bool isCapped)
{
    /// <summary>Values below this count as 0.</summary>
    internal const float Negligible = 0.00001f;

    public StatSheet Sheet { get; } = new();
    internal AItem Item => item;

    /// <summary>The item's tier, counted from 0.</summary>
    internal int Tier => item.GetLevel() - 1;

    internal static string Seconds(float seconds) => StatText.Of(seconds) + Localization.GetTranslation("TIME_FORMAT_SECONDS_ONLY");

    internal double Compute(string formula) => formula.ComputeForItem(item.BaseConfig);

    internal (float Now, float Next) NowAndNext(Func<double> value) =>
        (formulaCalculator.At(0, value), formulaCalculator.At(isCapped ? 0 : 1, value));

    /// <summary>Writes a figure with its values at the current and at the next power level.</summary>
    internal void Gain(ItemLevelUpgradeStatType type, Func<double> value) =>
        Guard.Run(() =>
        {
            var (now, next) = NowAndNext(value);
            Sheet.Lines.Add(StatLine.Gain(type, now, next));
        });

    /// <summary>Writes a figure without a value for the next power level.</summary>
    internal void Fixed(ItemLevelUpgradeStatType type, Func<string> text) => Guard.Run(() => Sheet.Lines.Add(new(type, text())));

    /// <summary>Like <see cref="Gain"/> if the item's tier has the figure; otherwise announces the first tier that has it.</summary>
    internal void GainOrPreview(ItemLevelUpgradeStatType type, Func<int, bool> tierHasIt, Func<double> value) =>
        OrPreview(type, tierHasIt, () => Gain(type, value));

    internal void FixedOrPreview(ItemLevelUpgradeStatType type, Func<int, bool> tierHasIt, Func<string> text) =>
        OrPreview(type, tierHasIt, () => Fixed(type, text));

    void OrPreview(ItemLevelUpgradeStatType type, Func<int, bool> tierHasIt, Action write) =>
        Guard.Run(() =>
        {
            if (tierHasIt(Tier))
                write();
            else
                Sheet.Previews.AddRange(
                    Enumerable.Range(0, AItem.MaxLevel).Where(tierHasIt).Take(1).Select(tier => new StatPreview(type, tier))
                );
        });
}
