using Tumbrix.Gameplay.Balls.Moving;

namespace Tumbrix.Gameplay.Modes.Bosses.Looks;

/// <summary>How a limb turns about its hinge. <c>Rest</c> and <c>Swing</c> are in degrees, <c>PerSecond</c> counts swings.</summary>
/// <param name="OnGround">The angle that the limb takes near the ground; 0 for a limb that the ground doesn't affect.</param>
/// <param name="Spin">Degrees a second, for a limb that turns round and round.</param>
readonly record struct LimbMotion(float Rest, float Swing, float PerSecond, float Phase = 0, float OnGround = 0, float Spin = 0);

/// <summary>A part of a boss that moves by itself, such as a wing or a tentacle. A freeze slows it down.</summary>
sealed class BossLimb : Component
{
    const float Length = 1.4f;

    public LimbMotion Motion;

    BallMoveController? clock;
    float time;

    protected override void OnStart() => clock = Object.Above<BallMoveController>();

    protected override void OnUpdate()
    {
        time += Time.Delta * (clock?.FreezeValue ?? 1);
        var angle = Motion.Rest + Motion.Swing * MathF.Sin(time * Motion.PerSecond * MathF.Tau + Motion.Phase) + Motion.Spin * time;
        var nearness = Motion.OnGround == 0 ? 0 : Mathf.InverseLerp(Length, 0.2f, Transform.Position.Y);
        Transform.LocalAngle = Mathf.Lerp(angle, Motion.OnGround, nearness);
    }
}
