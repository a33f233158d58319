/*
 * Holds the bullet table; a lookup scans it in order, returns the first match and throws if none
 * exists.
 */
namespace Tumbrix.Gameplay.Weapons.Configs;

public sealed class BulletsConfig : RemoteConfigs
{
    [ShortKey("B"), Replace]
    public BulletConfig[] BulletsConfigs = [];

    public BulletConfig Get(int bulletId) =>
        Array.Find(BulletsConfigs, bullet => bullet.Id == bulletId)
        ?? throw new KeyNotFoundException($"There is no bullet with the id {bulletId}.");
}
