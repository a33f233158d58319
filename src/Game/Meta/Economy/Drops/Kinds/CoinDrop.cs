namespace Tumbrix.Meta.Economy.Drops.Kinds;

/// <summary>A coin, whose colour tells its face value.</summary>
public sealed class CoinDrop : ADrop
{
    /// <summary>One for each of the economy's face values; any other value shows the first.</summary>
    [Given]
    public Sprite[] Faces = null!;

    [Inject]
    readonly EconomyManager economyManager = null!;

    public override void Init(DropData drop, bool infiniteLifetime)
    {
        base.Init(drop, infiniteLifetime);
        Icon.Sprite = Faces[Math.Max(0, Array.IndexOf(economyManager.EconomyConfig.CoinValues(), Mathf.RoundToInt(drop.Value)))];
    }
}
