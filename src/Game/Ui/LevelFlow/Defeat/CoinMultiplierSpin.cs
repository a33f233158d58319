/*
 * Fills a column of twelve labels with multipliers and slides it past a window one item high.
 * StartSpin writes the texts, then runs one sequence that moves the reel and calls back twice.
 */
namespace Tumbrix.Ui.LevelFlow.Defeat;

/// <summary>A reel of multipliers that rolls and stops on a given one.</summary>
[Unused("screens have the SpinnerWidget")]
sealed class CoinMultiplierSpin : View
{
    const int OtherItems = 10;
    const float ItemHeight = 150;
    const float SpinSeconds = 1.75f;
    const float ShowSeconds = 4;

    Element reel = null!;
    Label[] items = [];
    Sequence spin;

    protected override Element Sketch() =>
        Tile(
            "dark",
            Insert<CoinMultiplierLights>(),
            Stack(
                    reel = Column(items = [.. Enumerable.Range(0, OtherItems + 2).Select(_ => Title().Gold().High(ItemHeight))])
                        .Gaps(0)
                        .Pin(Anchor.Top)
                )
                .Sized(360, ItemHeight)
                .Clipped(),
            Insert<CoinMultiplierLights>()
        );

    public void StartSpin(int targetMultiplierValue, Action? spinCompleteCallback, Action? animationCompleteCallback)
    {
        int first = Rng.Look.Range(0, 3);
        // The values must match the labels in number, with the target last, because the reel stops
        // there. If first is 1, the run is 2, 3, 1, 2, 3, 1, 2, 3, 1, 2, then a random value, then
        // the target.
        int[] values = [.. Enumerable.Range(first, OtherItems).Select(turn => turn % 3 + 1), Rng.Look.Range(2, 4), targetMultiplierValue];
        foreach (var (label, value) in items.Zip(values))
            label.Text = FormattableString.Invariant($"x{value}");
        spin.Kill();
        // The end position is 11 * 150 = 1650, which leaves the twelfth label in the window. Both
        // callbacks are timed from the start of the spin, so the second comes 2.25 seconds after
        // the first.
        spin = Tween
            .Sequence()
            .Append(reel.Box.MoveYTo((items.Length - 1) * ItemHeight, SpinSeconds).From(0).Ease(Ease.OutCubic))
            .InsertCallback(SpinSeconds, () => spinCompleteCallback?.Invoke())
            .InsertCallback(ShowSeconds, () => animationCompleteCallback?.Invoke())
            .OnRealTime()
            .TiedTo(Object);
    }

    public override void Sample()
    {
        StartSpin(3, null, null);
        spin.Complete();
    }
}
