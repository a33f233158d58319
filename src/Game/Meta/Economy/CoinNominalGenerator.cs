namespace Tumbrix.Meta.Economy;

/// <summary>Splits an amount into coins.</summary>
public static class CoinNominalGenerator
{
    const int MostCoinsInSpray = 15;

    static readonly int[] Denominations = [1000, 250, 100, 50, 10, 5, 2, 1];

    /// <summary>Coins that add up to the amount. Their number can differ from <paramref name="targetCoins"/>.</summary>
    public static List<int> GenerateCoins(int inputAmount, int targetCoins)
    {
        List<int> coins = [];
        for (int pass = 0; pass < Denominations.Length && coins.Count < targetCoins; pass++)
        {
            int missing = targetCoins - coins.Count;
            Take(FindNearestDenomination(inputAmount / missing), missing);
        }
        foreach (int denomination in Denominations)
            Take(denomination, int.MaxValue);
        return coins;

        void Take(int denomination, int atMost)
        {
            int count = Math.Max(0, Math.Min(atMost, inputAmount / denomination));
            coins.AddRange(Enumerable.Repeat(denomination, count));
            inputAmount -= count * denomination;
        }
    }

    /// <summary>The denomination nearest to the value; the larger one if two are equally near.</summary>
    internal static int FindNearestDenomination(int value) => Denominations.MinBy(denomination => Math.Abs((long)denomination - value));

    /// <summary>Splits the amount into the largest coins that fit. The fifteenth coin is worth all that is left.</summary>
    public static List<int> Spray(int amount)
    {
        List<int> coins = [];
        while (amount > 0)
        {
            coins.Add(coins.Count == MostCoinsInSpray - 1 ? amount : Array.Find(Denominations, denomination => denomination <= amount));
            amount -= coins[^1];
        }
        return coins;
    }
}
