namespace Tumbrix.Meta.Economy.Drops.Kinds;

/// <summary>A power-up that starts when it is collected.</summary>
public sealed class PowerUpDrop : ADrop
{
    [Inject]
    readonly LevelDropTypeCollection levelDropTypeCollection = null!;

    public PowerUpType PowerUpType => (DropData as PowerUpDropData)?.PowerUpType ?? PowerUpType.None;

    public override void Init(DropData drop, bool infiniteLifetime)
    {
        base.Init(drop, infiniteLifetime);
        Icon.Sprite = levelDropTypeCollection.GetInfo(drop.LevelDropType)?.Sprite ?? Icon.Sprite;
    }
}
