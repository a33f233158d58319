/*
 * Plays the opening scene, in which the cannon's character drives in and speaks before the menu
 * appears, and checks that it leaves the game ready to play. The constructor turns the character
 * on before any test calls Game.Start, since the scene begins with the start. The tests then let
 * the scene end, cut it short with a level, or restart the game to see what is held back or left
 * out.
 */
using Tumbrix.Core.Intro;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Cannon.Cameras;
using Tumbrix.Gameplay.Cannon.Satellites;
using Tumbrix.Gameplay.Weapons.Looks;
using Tumbrix.Meta.Purchases;

namespace Tumbrix.Game.Tests.Boot;

public sealed class OpeningSceneTests : GameTest
{
    public OpeningSceneTests() => Game.With<CannonAsCharacterConfig>(config => config.IsEnabled = config.CharacterVodiz = true);

    InitialIntroCutScenePlayer Player => Game.Get<InitialIntroCutScenePlayer>();
    CannonController Cannon => Game.Get<CannonManager>().GetMainCannon()!;

    /// <summary>
    /// A tap shortens the speech: the menu then has to come within 1 second, and without a tap
    /// within 4.
    /// </summary>
    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 4)]
    public void The_character_arrives_and_speaks_and_the_scene_ends_in_the_menu_with_or_without_a_tap(bool taps, float seconds)
    {
        Game.Start();
        var menu = Game.Get<CameraPositionController>();
        // During the scene the cannon stands far to the left and the camera is closer than in the
        // menu. Both have to be undone later.
        Assert.True(Cannon.Transform.Position.X < -2);
        Assert.True(Camera.Main!.Size < menu.MenuSize);
        Assert.False(Driver.Sees("FtueTutorialPanel"));

        Driver.Until(() => Player.IsWaitingForClick, seconds: 2);
        Assert.True(Driver.Sees("INTRO_GREETING"));
        if (taps)
            Driver.TapAt(new(540, 600));
        Driver.Until("SwipeToStartPanelNew", seconds);

        Assert.Equal(GameState.Waiting, Game.State);
        Assert.Equal((menu.MenuSize, menu.MenuPositionY), (Camera.Main!.Size, Camera.Main.Transform.Position.Y));
        Assert.False(Driver.Sees("IntroSpeechView"));
        var figure = Assert.IsType<CharacterWeaponView>(Cannon.CannonFireController.WeaponViewController.CurrentWeapon);
        Assert.Equal((0, 0), (figure.ViewPivot.LocalPosition.Y, figure.ViewPivot.LocalAngle));

        Driver.Tap("SwipeToStartPanelNew");
        Game.Until(GameState.Playing);
        // Dragging to the right moves the cannon from the left side past x = 2, which proves that
        // the player has control of it again.
        Driver.Drag(new(540, 1500), new(900, 1500), 1);
        Assert.True(Cannon.Transform.Position.X > 2);
    }

    [Fact]
    public void A_level_that_starts_meanwhile_gets_the_camera_and_the_cannon_back()
    {
        // The level starts right after launch, while the scene is still running, so the scene has
        // to let go of camera and cannon early.
        Game.Start().Play();
        Driver.Drag(new(540, 1500), new(900, 1500), 1);

        Assert.True(Cannon.Transform.Position.X > 2);
        Assert.Equal(Game.Get<CameraPositionController>().MenuSize, Camera.Main!.Size);
        Assert.False(Driver.Sees("IntroSpeechView"));
        Assert.False(Driver.Sees("SwipeToStartPanelNew"));
    }

    [Fact]
    public void A_bought_extra_cannon_waits_for_the_end_of_the_scene()
    {
        Game.Start().Record<PurchaseData>().ExtraCannonEveryLevel = true;
        Game.Record<SettingsData>().Set(SettingsType.ExtraCannonOnLevelStart, true);
        // The records were changed in memory, so they are saved by hand for the restart to find
        // them. No game has been played, which is why the scene runs again.
        Game.Get<PlayerDataManager>().Save<PurchaseData>();
        Game.Get<PlayerDataManager>().Save<SettingsData>();
        var satellites = Game.Restart().Get<SatelliteCannonsManager>();
        Assert.Equal(0, satellites.SatelliteCannonCount);

        Driver.Until("SwipeToStartPanelNew", seconds: 6);

        Assert.Equal(1, satellites.SatelliteCannonCount);
    }

    [Fact]
    public void A_player_who_has_played_is_spared_it()
    {
        // The count of played games decides: with one game on record the restart shows the start
        // button at once.
        Game.Start().Get<StatManager>().IncreaseStat(StatType.GamesPlayed);

        Game.Restart();

        Assert.True(Driver.Sees("StartButton"));
        Assert.False(Player.Timeline.IsPlaying);
    }
}
