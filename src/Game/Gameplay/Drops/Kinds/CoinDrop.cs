namespace Tumbrix.Gameplay.Drops.Kinds;

/// <summary>A coin, whose colour depends on its value.</summary>
public sealed class CoinDrop : ADrop
{
    [Given]
    public CoinView CoinView = null!;

    public override void Init(DropData drop, bool infiniteLifetime)
    {
        base.Init(drop, infiniteLifetime);
        CoinView.Init(Mathf.RoundToInt(drop.Value));
    }
}
