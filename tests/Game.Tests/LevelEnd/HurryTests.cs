using Tumbrix.Autoplay;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Weapons.Bullets;

namespace Tumbrix.Game.Tests.LevelEnd;

/// <summary>Measures how long a player who wants one more level has to wait for it.</summary>
public sealed class HurryTests : GameTest
{
    public HurryTests() => Game.Start();

    [Theory]
    [InlineData(true, 2)]
    [InlineData(false, 4.5f)]
    public void From_the_last_ball_to_the_next_shot_takes_three_taps_or_one_and_some_patience(bool hurries, float mostSeconds)
    {
        double lastBall = 0;
        Game.Signal<BallDestroyedSignal>().AddListener(_ => lastBall = Time.RealNow);
        Game.Play(LevelType.Default).PlayOut(Skill.Sure);

        Driver.Until("VictoryBanner");
        if (hurries)
            Driver.TapAt(Screen.Size / 2);
        Driver.Tap("StartButton");
        if (hurries)
            Driver.Wait(0.1f);
        else
            Game.Until(GameState.Playing);
        Driver.Until(() => !Scene.All<BaseBullet>().Any(), seconds: 0.3f, "The end of the last level's bullets");
        // The press that skips the intro also makes the cannon fire.
        Driver.Autoplay(() => Game.State == GameState.Playing && Scene.All<BaseBullet>().Any(), seconds: 10);

        Assert.InRange(Time.RealNow - lastBall, 0, mostSeconds);
    }
}
