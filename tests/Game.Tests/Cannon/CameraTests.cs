/*
 * Follows the camera between menu and level, and through shakes, in the running game. Each test
 * notes or knows a resting place, sets off a move by a state change or a signal, and samples the
 * position midway and after it should have settled. Times matter: a sample taken too late would
 * miss the movement.
 */
using Tumbrix.Gameplay.Cannon.Cameras;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Surroundings.Parallax;
using Tumbrix.Ui.LevelFlow.Intro;

namespace Tumbrix.Game.Tests.Cannon;

public sealed class CameraTests : CannonTest
{
    const float MenuY = 16 / 9f;
    const float LevelY = 5.15f;

    Camera Camera => Game.Get<Camera>();
    Vector3 Place => Camera.Transform.Position;

    /// <summary>Starts the game for a player who has played before, so that the camera begins at the menu.</summary>
    void StartAsVeteran()
    {
        Game.Start();
        // The level must be saved before the restart, which is when the game reads it and places
        // the camera.
        Game.Record<LevelData>().Level = 2;
        Game.Get<PlayerDataManager>().Save<LevelData>();
        Game.Restart();
    }

    void Shake(CameraShakeType type, float extraPower = 0) => Game.Signal<ShakeCameraSignal>().Dispatch(type, extraPower);

    [Fact]
    public void It_glides_to_the_level_says_so_and_glides_back()
    {
        Game.With<LevelIntroConfig>(intro => intro.IsEnabled = false);
        StartAsVeteran();
        Assert.Equal(MenuY, Place.Y, 0.001f);
        Assert.Equal(9, Camera.View.Width, 0.001f);
        List<float> arrivals = [];
        Game.Signal<CameraMoveSignal>().AddListener(place => arrivals.Add(place.Y));

        Game.Play();
        Driver.Wait(0.6f);
        // The arrival is announced once, with the final height rather than one on the way.
        Assert.Equal(LevelY, Assert.Single(arrivals), 0.001f);

        Enter(GameState.GameOver);
        Enter(GameState.Waiting);
        Driver.Step(5);
        Assert.InRange(Place.Y, MenuY + 0.5f, LevelY - 0.5f);
        // Shaking in the middle of the glide must not leave the camera beside its menu position.
        Shake(CameraShakeType.CannonDestroyedBall);
        Driver.Wait(0.3f);
        Assert.Equal(MenuY, Place.Y, 0.001f);
    }

    [Fact]
    public void Shakes_on_top_of_each_other_end_where_the_first_began()
    {
        Play();
        var rest = Place;
        Shake(CameraShakeType.CannonDestroyedBall);
        Driver.Step(3);
        Shake(CameraShakeType.BallHitCannon);
        Driver.Step(3);
        Shake(CameraShakeType.BallHitFloor, 0.01f);
        Driver.Wait(0.4f);
        // The last shake is still running, which proves that the equality below is not met by a
        // camera that never moved.
        Assert.NotEqual(rest, Place);
        Driver.Wait(0.5f);
        Assert.Equal(rest, Place);
    }

    [Fact]
    public void A_kind_without_data_does_not_shake()
    {
        Game.With<CameraShakeConfig>(config => config.ShakeData.RemoveAll(data => data.ShakeType == CameraShakeType.BossAdditionalPhase));
        Play();
        var rest = Place;
        Shake(CameraShakeType.BossAdditionalPhase, 1);
        Driver.Step(3);
        Assert.Equal(rest, Place);
    }

    [Fact]
    public void The_parallax_menu_is_closer_and_is_zoomed_into_after_a_level()
    {
        Game.With<ParallaxEnvironmentConfig>(parallax => parallax.IsEnabled = true);
        StartAsVeteran();
        // The world's origin appears at the same screen height before the level and after the zoom
        // back, although the camera's size changes.
        Assert.Equal(800, Camera.ToScreen(Vector3.Zero).Y, 0.1f);
        Game.Play();
        Game.Get<CameraPositionController>().SetGameplayState();
        Assert.Equal(8, Camera.Size);

        Enter(GameState.GameOver);
        Enter(GameState.Waiting);
        Driver.Wait(0.7f);
        // Samples the zoom on its way from 8 to 6, so a sudden jump would fail here.
        Assert.InRange(Camera.Size, 6.5f, 7.5f);
        Driver.Wait(1);
        Assert.Equal(6, Camera.Size);
        Assert.Equal(800, Camera.ToScreen(Vector3.Zero).Y, 0.1f);
    }
}
