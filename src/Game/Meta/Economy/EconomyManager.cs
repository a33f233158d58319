namespace Tumbrix.Meta.Economy;

/// <summary>Prices and incomes, and the conversion of old balances.</summary>
[NotYet("No balance is converted.")]
public sealed class EconomyManager
{
    public bool CheckConvertToNewEconomy(bool checkCoinUpgrade) => false;

    public void SaveEconomyConversionServerData(bool hardSave) { }
}
