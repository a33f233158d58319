using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Modes.Bosses;

/// <summary>The octopus: it drifts in straight lines and rebounds from walls, ground and ceiling.</summary>
sealed class BossFloatBallControllerReworked : ABossBallControllerReworked
{
    /// <summary>How far the octopus sinks into a wall before it rebounds.</summary>
    const float Softness = 0.15f;
    const float Tilt = 7.5f;
    const float EntranceSeconds = 3;
    const float SwaySeconds = 3;

    /// <summary>How much lower the ceiling is while the octopus is swollen. This keeps the crown of the octopus on the screen.</summary>
    const float CeilingDescent = 1.7f;
    const float DescentPerSecond = 5;

    static readonly Vector2 StartSpeed = new(2, 7.2f);

    float scaledRadius;
    float topPositionY;
    Vector2 speed;
    float descent;

    /// <summary>How far the lowered ceiling holds the boss below its usual path.</summary>
    float heldDown;

    public override BallType BossBallType => BallType.BossFloat;

    public override bool IsHighEnoughAfterDelay(float delay)
    {
        var travel = topPositionY - 2 * scaledRadius;
        var height = Transform.Position.Y + heldDown - scaledRadius;
        return Mathf.PingPong(MathF.Abs(speed.Y) * delay + (speed.Y >= 0 ? height : 2 * travel - height), travel) >= travel / 2;
    }

    protected override Tween PlayEntrance()
    {
        scaledRadius = (MoveController.GetColliderRadius() - Softness) * Transform.LocalScale.X;
        topPositionY = ScreenTop;
        descent = heldDown = 0;
        speed = StartSpeed with { X = Rng.Range(0, 2) == 0 ? -StartSpeed.X : StartSpeed.X };
        return Tween
            .Sequence()
            .Append(Transform.MoveTo(new(0, HoverHeight, 0), EntranceSeconds).Ease(Ease.OutBack))
            .Join(Transform.RotateLocalTo(-Tilt, EntranceSeconds));
    }

    protected override void StartMoving() => Repeat(Transform.RotateLocalTo(Tilt, SwaySeconds).Ease(Ease.Linear), LoopType.YoYo);

    protected override void OnUpdate()
    {
        if (!MoveController.TryGetDeltaTime(out var time))
            return;
        var place = Transform.Position.XY + speed * time;
        place.Y += heldDown;
        var reach = Field.HalfWidth - scaledRadius;
        Rebound(ref place.X, ref speed.X, -reach, reach);
        Rebound(ref place.Y, ref speed.Y, scaledRadius, topPositionY - scaledRadius);
        descent = Mathf.MoveTowards(descent, BurstPhaseEffect.IsAnimating ? CeilingDescent : 0, DescentPerSecond * time);
        heldDown = Math.Max(0, place.Y - (topPositionY - scaledRadius - descent));
        place.Y -= heldDown;
        Transform.Position = place.XYZ;
    }

    void Rebound(ref float place, ref float pace, float least, float most)
    {
        if (least <= place && place <= most)
            return;
        pace = MathF.CopySign(pace, place < least ? 1 : -1);
        place = Mathf.Clamp(place, least, most);
        AudioManager.PlaySound("Bounce4");
    }
}
