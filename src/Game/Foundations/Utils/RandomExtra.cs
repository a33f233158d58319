namespace Tumbrix.Foundations.Utils;

/// <summary>Weighted and bell-shaped draws from <see cref="Rng"/>.</summary>
public static class RandomExtra
{
    /// <summary>Draws an index according to the weights. Returns 0 if all weights are 0, and -1 if there are no weights.</summary>
    public static int WeightedIndex(float[] weights) => weights.Length == 0 ? -1 : Math.Max(0, weights.GetWeightedRandomIndex());

    /// <summary>Draws an index according to the weights, leaving some out. Returns -1 if no index with a weight is left.</summary>
    public static int GetWeightedRandomIndex(this float[] weights, params int[] ignoreIndexes) => Pick(weights, ignoreIndexes, Rng.Unit());

    public static float Gaussian(float mu, float sigma) => Gaussian(mu, sigma, Rng.Unit);

    internal static float Gaussian(float mu, float sigma, Func<float> unit)
    {
        var first = unit();
        while (first == 0)
            first = unit();
        return MathF.Sqrt(-2 * MathF.Log(first)) * MathF.Sin(MathF.Tau * unit()) * sigma + mu;
    }

    internal static int Pick(float[] weights, ReadOnlySpan<int> ignored, float roll)
    {
        var sum = 0f;
        for (var i = 0; i < weights.Length; i++)
            if (!ignored.Contains(i))
                sum += weights[i];

        // With a roll of 1, the loop runs to its end and picks the last index that can be drawn.
        var total = 0f;
        var picked = -1;
        for (var i = 0; i < weights.Length && total <= sum * roll; i++)
            if (weights[i] > 0 && !ignored.Contains(i))
            {
                total = total + weights[i];
                picked = i;
            }
        return picked;
    }
}
