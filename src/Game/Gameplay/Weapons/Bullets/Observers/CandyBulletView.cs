/*
 * Colours each spawned candy from a list of ten, using one static counter that all candy bullets
 * share and an app reset sets to 0.
 */
namespace Tumbrix.Gameplay.Weapons.Bullets.Observers;

/// <summary>Gives each candy that is fired the next colour of the rainbow.</summary>
sealed class CandyBulletView : BulletObserver
{
    static readonly Color[] colors =
    [
        new(1, 0.3f, 0.3f),
        new(1, 0.72f, 0.3f),
        new(0.86f, 1, 0.3f),
        new(0.44f, 1, 0.3f),
        new(0.3f, 1, 0.58f),
        new(0.3f, 1, 1),
        new(0.3f, 0.58f, 1),
        new(0.44f, 0.3f, 1),
        new(0.86f, 0.3f, 1),
        new(1, 0.3f, 0.72f),
    ];

    static int candyBulletCount;

    [Given]
    public Image SpriteRenderer = null!;

    static CandyBulletView() => App.OnReset += () => candyBulletCount = 0;

    protected override void OnBulletSpawned()
    {
        SpriteRenderer.Color = colors[candyBulletCount];
        // Wraps to stay a valid index: after 9 comes 0.
        candyBulletCount = (candyBulletCount + 1) % colors.Length;
    }
}
