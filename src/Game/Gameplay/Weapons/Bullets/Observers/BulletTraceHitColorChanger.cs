/*
 * Multiplies the trail's colours at each hit, so that tints compound, and puts back the colours
 * found at the first spawn whenever the bullet is fired again.
 */
namespace Tumbrix.Gameplay.Weapons.Bullets.Observers;

/// <summary>Changes the trail's colours with every hit.</summary>
sealed class BulletTraceHitColorChanger : BulletObserver
{
    public Color StartColorMultiplier = new(0.25f, 1, 0.25f, 5);
    public Color EndColorMultiplier = new(0.25f, 1, 0.25f, 5);

    [Given]
    public Trail Trail = null!;

    (Color Start, Color End)? defaultColors;

    protected override void OnBulletSpawned() => (Trail.StartColor, Trail.EndColor) = defaultColors ??= (Trail.StartColor, Trail.EndColor);

    protected override void OnBulletHit()
    {
        Trail.StartColor = Tinted(Trail.StartColor, StartColorMultiplier);
        Trail.EndColor = Tinted(Trail.EndColor, EndColorMultiplier);
    }

    /// <summary>
    /// Alpha is capped at 1: with a factor of 5, 0.1 becomes 0.5 and then 1.
    /// </summary>
    static Color Tinted(Color color, Color by) => (color * by) with { A = Math.Min(color.A * by.A, 1) };
}
