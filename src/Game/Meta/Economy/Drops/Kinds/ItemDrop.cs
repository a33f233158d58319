namespace Tumbrix.Meta.Economy.Drops.Kinds;

/// <summary>An ability, a weapon or an ultimate to use at once.</summary>
public sealed class ItemDrop : ADrop
{
    [Inject]
    readonly LevelDropTypeCollection levelDropTypeCollection = null!;

    public UpgradeType UpgradeType => (DropData as ItemDropData)?.UpgradeType ?? UpgradeType.None;

    public override void Init(DropData drop, bool infiniteLifetime)
    {
        base.Init(drop, infiniteLifetime);
        Icon.Sprite = levelDropTypeCollection.GetInfo(drop.LevelDropType)?.Sprite ?? Icon.Sprite;
    }
}
