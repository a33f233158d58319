namespace Tumbrix.Gameplay.Weapons.Configs;

/// <summary>The kinds of bullet that weapons, satellites and the turret fire.</summary>
public sealed class BulletsConfig : RemoteConfigs
{
    [ShortKey("B"), Replace]
    public BulletConfig[] BulletsConfigs = [];

    public BulletConfig Get(int bulletId) =>
        Array.Find(BulletsConfigs, bullet => bullet.Id == bulletId)
        ?? throw new KeyNotFoundException($"There is no bullet with the id {bulletId}.");
}
