/*
 * Shows an amount of diamonds as a number and as a heap of pieces. SetPrize jumps to an amount,
 * while SpawnPrize raises only the target in small steps. OnUpdate then moves the shown amount
 * smoothly towards the target, and Draw derives both the text and the number of visible pieces
 * from it.
 */
using Tumbrix.Gameplay.Fx;

namespace Tumbrix.Meta.PiggyRace.Screens;

/// <summary>The diamonds that the racers will share, heaped in a bowl.</summary>
sealed class PiggyRaceBowl : View
{
    const float PrizeSpawnDuration = 1;
    const int CurrencySpawnCount = 15;
    const float PrizeAmountGrowSmoothTime = 0.5f;

    /// <summary>Even an empty bowl shows this share of its pieces.</summary>
    const float LeastFill = 0.1f;

    /// <summary>Steep at first, so that even a few diamonds fill a visible part of the bowl.</summary>
    static readonly Curve BowlFillCurve = Curve.Linear((0, 0), (0.03f, 0.3f), (0.15f, 0.7f), (1, 1));
    /// <summary>
    /// Together 33 pieces. Draw shows them in this order, so the first row fills before the next.
    /// </summary>
    static readonly int[] PiecesByLayer = [3, 5, 6, 7, 6, 4, 2];

    Picture[] bowlItems = [];
    Label currentPrizeText = null!;
    Element rewardMultObj = null!;
    Label multiplierText = null!;
    Particles fallingCurrencyFx = null!;

    float currentPrizeAmount;
    float targetPrizeAmount;
    float prizeAmountGrowVelocity;
    int totalExpectedPrizeAmount = 1;

    protected override Element Sketch()
    {
        // The offset centres each row: 3 pieces stand at -1, 0 and 1, and 4 pieces at -1.5, -0.5,
        // 0.5 and 1.5.
        bowlItems =
        [
            .. PiecesByLayer.SelectMany((pieces, layer) => Enumerable.Range(0, pieces).Select(i => Piece(i - (pieces - 1) / 2f, layer))),
        ];
        return Stack(
                Icon("piggy/bowl-back").Cover(),
                Stack(bowlItems).Cover(),
                Stack().Straddle(Anchor.Top, y: -30).Also(it => fallingCurrencyFx = it.Object.Spray("piggy-prize")),
                Icon("piggy/bowl-front").Cover(),
                Pill(Icon("currency/diamond", 56), currentPrizeText = Strong("0")).Straddle(Anchor.Bottom, y: 22),
                rewardMultObj = Sticker("red", multiplierText = Strong()).Tilted(-10).Straddle(Anchor.TopRight, 50, 20).Hidden()
            )
            .Sized(400, 272);
    }

    public void SetPrize(int prizeAmount, int totalExpected)
    {
        // Stops a running SpawningPrize, which would otherwise go on raising the new target.
        StopAll();
        // At least 1, because Draw divides by it.
        totalExpectedPrizeAmount = Math.Max(1, totalExpected);
        currentPrizeAmount = targetPrizeAmount = prizeAmount;
        Draw(grows: false);
    }

    public void SpawnPrize(int amount) => Start(SpawningPrize(amount));

    /// <summary>A multiplier of 1 is not shown.</summary>
    public void ShowRewardMultiplier(float multiplier)
    {
        rewardMultObj.IsShown = multiplier != 1;
        multiplierText.Text = FormattableString.Invariant($"x{multiplier:0.#}");
    }

    public override void Sample()
    {
        SetPrize(3400, 30000);
        ShowRewardMultiplier(2);
    }

    protected override void OnUpdate()
    {
        if (MathF.Abs(currentPrizeAmount - targetPrizeAmount) < 0.1f)
            return;
        currentPrizeAmount = Motion.Damp(currentPrizeAmount, targetPrizeAmount, ref prizeAmountGrowVelocity, PrizeAmountGrowSmoothTime);
        Draw(grows: true);
    }

    static Picture Piece(float across, int layer) =>
        Icon("currency/diamond", 72)
            .Tilted((across * 53 + layer * 71) % 40 - 10)
            .Straddle(Anchor.Center, across * 46, layer * 31 - 62)
            .Hidden();

    IEnumerator<Wait> SpawningPrize(int amount)
    {
        for (int i = 0; i < CurrencySpawnCount; i++)
        {
            fallingCurrencyFx.Emit(1);
            // The target is a float so that amounts not divisible by 15 lose nothing: 20 diamonds
            // add about 1.33 with each step.
            targetPrizeAmount += amount / (float)CurrencySpawnCount;
            yield return Wait.Seconds(PrizeSpawnDuration / CurrencySpawnCount);
        }
    }

    void Draw(bool grows)
    {
        // OnUpdate stops up to 0.1 short of the target, and rounding up hides that: 119.91 shows
        // as 120. The 0.01 keeps a small float excess, such as 120.004, from showing as 121.
        currentPrizeText.Show((long)MathF.Ceiling(currentPrizeAmount - 0.01f));
        float fill = BowlFillCurve.At(currentPrizeAmount / totalExpectedPrizeAmount);
        // For 3400 of 30000 the share is about 0.113, the curve gives about 0.58 and the blend
        // 0.62, so 20 of the 33 pieces show. An empty bowl shows 3.
        int pieces = (int)(float.Lerp(LeastFill, 1, fill) * bowlItems.Length);
        // While the amount grows, only pieces that are still hidden arrive, so visible ones do not
        // repeat their entrance. Pieces are hidden again only when the bowl is set directly.
        for (int i = 0; i < bowlItems.Length; i++)
            if (!grows)
                bowlItems[i].IsShown = i < pieces;
            else if (i < pieces && !bowlItems[i].IsShown)
                bowlItems[i].Arrive();
    }
}
