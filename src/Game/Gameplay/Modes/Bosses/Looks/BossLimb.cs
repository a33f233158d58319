using Tumbrix.Gameplay.Balls.Moving;

namespace Tumbrix.Gameplay.Modes.Bosses.Looks;

/// <summary>How a limb moves about its hinge, in degrees.</summary>
/// <param name="OnGround">The angle to which the ground spreads it; 0 for a limb that never touches the ground.</param>
/// <param name="Spin">Degrees a second, for one that turns round and round.</param>
readonly record struct LimbMotion(float Rest, float Swing, float PerSecond, float Phase = 0, float OnGround = 0, float Spin = 0);

/// <summary>A wing, tentacle or blade that moves by itself, as fast as its boss's freeze allows.</summary>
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
