/*
 * Fits the fire's picture to the ball it clings to and makes it flicker. SetTargetBall shows or
 * hides the picture, and FlameController calls UpdateView each frame while the ball can be hurt.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Elements;

/// <summary>The ring of fire around a burning ball.</summary>
public sealed class FlameProjectile : ClingingProjectile
{
    /// <summary>
    /// Counts swings in one direction, so a full stretch and return takes 2/9 of a second.
    /// </summary>
    const float FlickersASecond = 9;

    [Given]
    public Image View = null!;

    /// <summary>The pictures of the ring, one for each sub type of the flame.</summary>
    public Sprite[] Looks = [];

    protected override float DamageCooldownRatio => ExtraDamageManager.GetDamageCooldownForType(ProjectileType.Flame);

    protected override float DamageMultiplayer => ExtraDamageManager.GetMultiplierForType(ProjectileType.Flame);

    internal void SetView(int id) => View.Sprite = Looks.ElementAtOrLast(id);

    public override void SetTargetBall(BallReference? ball)
    {
        // Must come first, because UpdateView reads the TargetBall that it sets.
        base.SetTargetBall(ball);
        View.IsEnabled = ball is not null;
        UpdateView();
    }

    internal void UpdateView()
    {
        if (TargetBall is not { } ball)
            return;
        float size = ball.Diameter / (ball.Model.BallType == BallType.Dragon ? 1.175f : 0.99f);
        float flicker = (float)(Time.Now * FlickersASecond % 2);
        // Only the height changes, by up to 5%: a flicker of 0.9 gives 1.045 times the size, and
        // 1.35 folds back to 0.65, giving 1.0325.
        View.Transform.LocalScale = new(size, size * (1 + 0.05f * Mathf.PingPong(flicker, 1)), size);
    }
}
