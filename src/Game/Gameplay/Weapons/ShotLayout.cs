/*
 * Turns the offset and spread settings into a position, a direction and a drift for one bullet at
 * a time. A bullet's index becomes a share from 0 to 1 across the row, which is then mapped to a
 * distance or an angle centred on zero. In the random mode the share is ignored and each call
 * rolls anew.
 */
using Tumbrix.Gameplay.Weapons.Bullets;
using Tumbrix.Gameplay.Weapons.Configs;

namespace Tumbrix.Gameplay.Weapons;

/// <summary>Where each bullet of a shot starts, which way it flies and how it drifts.</summary>
sealed class ShotLayout(WeaponBulletSpawnerConfig config, int bulletsPerShot)
{
    const float Small = 0.0001f;

    readonly WeaponSpawnPointOffsetConfig offset = config.SpawnPointOffset is { IsEnabled: true } own ? own : new();
    readonly WeaponSpreadConfig spread = config.Spread ?? new();

    Vector2 Side => Vector2.UnitX.Rotated(offset.AngleOffset);
    Vector2 Forward => Vector2.UnitY.Rotated(offset.AngleOffset);

    /// <param name="shotIndex">Counts from 1 since the firing began.</param>
    public Vector2 GetSpawnPosition(Vector2 anchor, int bulletIndex, int shotIndex)
    {
        var position = anchor + new Vector2(offset.PositionX, offset.PositionY);
        // The first shot has index 1 and goes to the minus side, the second to the plus side, and
        // so on.
        if (offset.HorizontalFlipRange > Small)
            position.X += shotIndex % 2 == 0 ? offset.HorizontalFlipRange : -offset.HorizontalFlipRange;
        if (spread.HorizontalRange > Small)
            position += Side * Within(spread.HorizontalRange, ShareOf(bulletIndex));
        if (spread.VerticalFlipRange > Small)
        {
            // Of three or more bullets, the one at the middle index goes the full range forward,
            // for example index 2 of 5. The others land at random before or behind the anchor.
            bool leads = bulletsPerShot > 2 && bulletIndex == bulletsPerShot / 2;
            position += Forward * spread.VerticalFlipRange * (leads ? 1 : Rng.Range(-1f, 1f));
        }
        return position;
    }

    public Vector2 GetSpawnDirection(int bulletIndex)
    {
        if (spread.Angle <= Small)
            return Forward;
        float share = ShareOf(bulletIndex);
        // Opens a gap in the middle while the ends stay put: with a shift of 0.2, the shares 0,
        // 0.25, 0.5, 0.75 and 1 become 0, 0.2, 0.6, 0.8 and 1.
        if (spread.CenterShift > 0)
            share = share * (1 - spread.CenterShift) + (share < 0.5f ? 0 : spread.CenterShift);
        return Forward.Rotated(Within(spread.Angle, share));
    }

    /// <summary>Returns the sideways drift with which a row of bullets spreads out in flight.</summary>
    public BulletExtraMoveInfo GetExtraMover(int bulletIndex)
    {
        float widening = spread.TargetHorizontalRange - spread.HorizontalRange;
        float seconds = spread.TargetRangeTransitionTime;
        if (!config.MultyBullets.IsEnabled || spread.Mode != WeaponSpreadMode.Straight || widening < 0 || seconds <= 0)
            return default;
        // Widening by 4 within 2 seconds gives the outermost bullets a drift of -1 and 1 a second.
        return new(Enabled: true, new(Within(widening, ShareOf(bulletIndex)) / seconds, 0), seconds, TimeSinceStart: 0);
    }

    /// <summary>
    /// A single bullet would divide by zero, so its share is fixed.
    /// </summary>
    float ShareOf(int bulletIndex) => bulletsPerShot == 1 ? 0 : bulletIndex / (bulletsPerShot - 1f);

    float Within(float width, float share) =>
        spread.Mode switch
        {
            WeaponSpreadMode.Random => width / 2 * Rng.Range(-1f, 1f),
            WeaponSpreadMode.Straight => Mathf.Lerp(-width / 2, width / 2, share),
            _ => throw new ArgumentOutOfRangeException(nameof(width), spread.Mode, "There is no such mode of spread."),
        };
}
