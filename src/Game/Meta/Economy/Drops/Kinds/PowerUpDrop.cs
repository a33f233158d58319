namespace Tumbrix.Meta.Economy.Drops.Kinds;

/// <summary>A power-up that starts when it is collected.</summary>
public sealed class PowerUpDrop : PicturedDrop
{
    public PowerUpType PowerUpType => (DropData as PowerUpDropData)?.PowerUpType ?? PowerUpType.None;
}
