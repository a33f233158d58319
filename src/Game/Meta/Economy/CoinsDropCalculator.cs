namespace Tumbrix.Meta.Economy;

/// <summary>Cuts an amount into the economy's face values, largest first.</summary>
public static class CoinsDropCalculator
{
    static readonly List<int> coins = [];

    /// <summary>Coins that add up to the amount. The list is shared: use it before the next call.</summary>
    public static List<int> CalculateCoins(int coinValue, EconomyManager economyManager)
    {
        coins.Clear();
        int[] faces = economyManager.EconomyConfig.CoinValues();
        for (int i = faces.Length - 1; i >= 0; i--)
        {
            for (; faces[i] > 0 && coinValue >= faces[i]; coinValue -= faces[i])
                coins.Add(faces[i]);
        }

        // Something is left over only if no coin is worth 1.
        if (coinValue > 0)
            coins.Add(coinValue);
        return coins;
    }
}
