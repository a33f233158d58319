using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Gameplay.Drops.Kinds;

/// <summary>A power-up that starts when it is collected.</summary>
public sealed class PowerUpDrop : PicturedDrop
{
    public PowerUpType PowerUpType => (DropData as PowerUpDropData)?.PowerUpType ?? PowerUpType.None;
}
