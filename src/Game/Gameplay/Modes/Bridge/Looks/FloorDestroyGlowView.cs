using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Modes.Bridge.Looks;

/// <summary>The pulsing red light on a bridge that is nearly gone, and on the ball that has broken it.</summary>
sealed class FloorDestroyGlowView : Component
{
    const float BeatsASecond = 1.6f;

    [Given]
    public Image BridgeFlash = null!;

    /// <summary>The light on the ball that has broken the bridge: a disc one unit across.</summary>
    [Given]
    public Image BallFlash = null!;

    ABallController? bindedBall;

    public void Enable(ABallController? finalBall)
    {
        bindedBall = finalBall;
        BridgeFlash.IsEnabled = true;
        BallFlash.IsEnabled = finalBall is not null;
        BallFlash.Order = finalBall?.View.MinMaxSortingOrders.Max + 1 ?? 0;
    }

    public void Disable()
    {
        bindedBall = null;
        BridgeFlash.IsEnabled = false;
        BallFlash.IsEnabled = false;
    }

    // The light pulses in real time, because the last blow stops game time.
    protected override void OnLateUpdate()
    {
        float beat = 0.5f + 0.5f * (float)Math.Sin(Time.RealNow * BeatsASecond * Math.Tau);
        BridgeFlash.Alpha = 0.1f + 0.45f * beat;
        BallFlash.Alpha = 0.15f + 0.4f * beat;
        if (bindedBall is not { Object.IsActiveInTree: true } ball)
        {
            BallFlash.IsEnabled = false;
            return;
        }
        BallFlash.Transform.Position = ball.Transform.Position;
        BallFlash.Transform.LocalScale = new(ball.View.GetScaledRadius() * 2);
    }
}
