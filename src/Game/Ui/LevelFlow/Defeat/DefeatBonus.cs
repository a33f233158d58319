using Tumbrix.Meta.Wallet;

namespace Tumbrix.Ui.LevelFlow.Defeat;

/// <summary>The bonus for watching a video after a lost level. A currency without an amount is not offered.</summary>
readonly record struct DefeatBonus(SuperNumber? Coins, SuperNumber? PiggyCoins, SuperNumber? Metal)
{
    public bool IsEmpty => this is (null, null, null);

    public string HeaderKey =>
        this switch
        {
            (not null, null, null) => "BONUS_COINS",
            (null, not null, null) => "BONUS_PIGGY",
            (null, null, not null) => "BONUS_METAL",
            _ => "BONUS",
        };

    /// <summary>The amounts by currency. If there is metal, the coins are left out.</summary>
    public Dictionary<InventoryType, SuperNumber> Rows()
    {
        Dictionary<InventoryType, SuperNumber> rows = [];
        if (Metal is { } metal)
            rows[InventoryType.MapMetal] = metal;
        else if (Coins is { } coins)
            rows[InventoryType.Coin] = coins;
        if (PiggyCoins is { } piggyCoins)
            rows[InventoryType.PiggyCoin] = piggyCoins;
        return rows;
    }
}
