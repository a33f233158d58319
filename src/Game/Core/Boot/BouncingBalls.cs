/*
 * Animates the loading screen's balls by computing each position and squash afresh from the real
 * time, so no state carries over between frames.
 */
namespace Tumbrix.Core.Boot;

/// <summary>A row of balls that hop one after the other while the game is loading.</summary>
sealed class BouncingBalls : View
{
    const float Size = 110;
    const float Spacing = 140;
    const float HopHeight = 130;
    const float HopsPerSecond = 1.5f;
    const float Lag = 0.14f;

    Picture[] balls = [];

    protected override Element Sketch() =>
        Stack(balls = [.. ((string[])["red", "purple", "pink", "orange"]).Select(colour => Icon($"ball/{colour}", Size).Free())])
            .Sized(4 * Spacing, HopHeight + Size);

    protected override void OnUpdate()
    {
        for (int i = 0; i < balls.Length; i++)
        {
            float phase = Mathf.Repeat((float)Time.RealNow * HopsPerSecond - i * Lag, 1);
            // A parabola: 0 at phase 0 and 1, 0.75 at phase 0.25 and 1 at the middle.
            float height = 4 * phase * (1 - phase);
            // Acts only in the lowest quarter of the hop; on the ground the ball is 1.2 wide and
            // 0.8 high.
            float squash = 0.2f * Mathf.Clamp01(1 - height * 4);
            balls[i].Box.Position = new((i - (balls.Length - 1) / 2f) * Spacing, (height - 0.5f) * HopHeight);
            balls[i].Transform.LocalScale = new(1 + squash, 1 - squash, 1);
        }
    }
}
