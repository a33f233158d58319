/*
 * Checks which theme and landscape the game shows and when it changes them. ThemeManager takes a
 * request as a theme's number or a level's type, and a theme that has to be loaded arrives some
 * frames later. That is why the tests run a few frames between a request and its result. They then
 * compare the manager's ThemeId with the objects that are really in the scene, as an old theme
 * left behind would show up there.
 */
using Tumbrix.Gameplay.Cannon.Cameras;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Gameplay.Surroundings;
using Tumbrix.Gameplay.Surroundings.Parallax;

namespace Tumbrix.Game.Tests.Surroundings;

public sealed class ThemeTests : GameTest
{
    ThemeManager Themes => Game.Get<ThemeManager>();

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    [InlineData(20)]
    public void Every_landscape_of_a_theme_fills_the_view_in_the_menu_and_in_a_level(int themeId)
    {
        Game.Start();
        Themes.SwitchTheme(themeId);
        Driver.Step(2);
        var world = Themes.GetThemeObject()!;
        var poses = Game.Get<CameraPositionController>();

        Assert.Equal(themeId, Themes.ThemeId);
        Assert.NotEmpty(Themes.Theme!.Landscapes);
        // Waits a second after each change, until the previous landscape has faded out and a
        // single view is left.
        foreach (var landscape in Themes.Theme.Landscapes)
        {
            world.Show(landscape);
            Driver.Wait(1);
            var view = Assert.Single(Scene.All<LandscapeView>());
            var sky = view.Object.Find("Sky")!.Get<Image>()!.Bounds;
            var ground = view.Ground.Bounds;
            // The sizes are half heights, measured from the camera's centre. The sky must reach
            // over the top of the view in a level, the ground below the bottom of the view in the
            // menu, and the two must overlap so that no gap shows between them.
            Assert.True(sky.Max.Y > poses.GameplayPositionY + poses.MenuSize);
            Assert.True(ground.Min.Y < poses.MenuPositionY - poses.MenuSize);
            Assert.True(ground.Max.Y > sky.Min.Y);
            Assert.True(Math.Min(sky.Max.X, ground.Max.X) > poses.TotalWidth / 2);
        }
    }

    [Theory]
    [InlineData(false, LevelType.Default)]
    [InlineData(true, LevelType.DestroyableFloor)]
    public void The_parallax_world_fills_the_view_with_its_ground_or_its_river(bool isAlternative, LevelType type)
    {
        Game.With<ParallaxEnvironmentConfig>(c =>
            {
                c.IsEnabled = true;
                c.IsAlternativeTemplate = isAlternative;
                // An unusual hue, read back from the sky at the end to show that the configuration
                // reaches the material.
                c.MaterialsHsv = [new() { Id = "sky", Hue = 350 }];
            })
            .Start()
            .Play(type);
        Driver.Wait(1.5f);
        var world = Themes.GetThemeObject()!.Object;
        var camera = Game.Get<Camera>();
        var sky = world.Find("Sky")!.Get<Image>()!;
        var floor = world.Find(type == LevelType.Default ? "Ground" : "River")!.Get<Image>()!;

        // The camera's upper edge must be below the top of the sky, and its lower edge above the
        // bottom of the floor.
        Assert.InRange(camera.Transform.Position.Y + camera.Size, 0, sky.Bounds.Max.Y);
        Assert.InRange(camera.Transform.Position.Y - camera.Size, floor.Bounds.Min.Y, 0);
        Assert.True(floor.IsVisible);
        Assert.Equal(350, sky.Get("Hue"), tolerance: 0.01);
    }

    [Fact]
    public void The_landscape_moves_on_in_the_menu_and_never_during_a_level()
    {
        Game.Start().Play();
        // Changes the level in the record alone. While the game is paused, even a request that
        // claims to come from the menu must leave the meadow in place.
        Game.Record<LevelData>().Level = 6;
        Game.Get<GameStateManager>().ChangeGameState(GameState.Paused);
        Themes.TrySwitchTheme(isInMenu: true);
        Assert.Equal("meadow", Themes.GetThemeObject()!.Landscape!.Name);

        // Returning to the menu's state is enough to move the landscape on, without another
        // request.
        Game.Get<GameStateManager>().ChangeGameState(GameState.Waiting);
        Assert.Equal("beach", Themes.GetThemeObject()!.Landscape!.Name);
    }

    [Fact]
    public void The_landscape_of_another_world_fades_in_over_the_old_one()
    {
        Game.Start();
        var old = Scene.All<LandscapeView>().Single();
        Themes.SwitchTheme(LevelType.DestroyableFloor);
        Driver.Step();
        // One frame after the change the old view must still be there, or there would be nothing
        // to fade over. A second later it must be gone.
        Assert.Contains(old, Scene.All<LandscapeView>());

        Driver.Wait(1);
        Assert.Equal("volcano", Assert.Single(Scene.All<LandscapeView>()).Landscape.Name);
    }

    [Fact]
    public void A_theme_loaded_on_demand_comes_once_and_replaces_the_one_before()
    {
        Game.With<DestroyableFloorConfig>(c => c.IsEnabled = false).Start();
        var before = Themes.GetThemeObject()!;
        var announced = new List<string>();
        Game.Signal<ChangeThemeSignal>().AddListener(info => announced.Add(info.Name));

        Themes.SwitchTheme(20);
        // Asks again while the first request is still loading. The theme in force stays 0 until
        // the load is done, and the second request must not cause a second announcement.
        Themes.SwitchTheme(20);
        Assert.Equal(0, Themes.ThemeId);
        Driver.Step(3);
        Themes.SwitchTheme(LevelType.MapEvent);
        Driver.Wait(1);

        Assert.Equal(["Lava"], announced);
        // The old theme must be destroyed, not just hidden, and one controller may be left in the
        // scene.
        Assert.False(before.IsAlive());
        Assert.Equal(ThemeManager.MapEventThemeId, Themes.ThemeId);
        Assert.Same(Themes.GetThemeObject(), Assert.Single(Scene.All<EnvironmentController>()));
    }

    [Fact]
    public void A_theme_that_arrives_after_the_player_has_moved_on_stays_hidden()
    {
        Game.With<DestroyableFloorConfig>(c => c.IsEnabled = false).Start();
        var shown = Themes.GetThemeObject();

        Themes.SwitchTheme(20);
        // The player is back in the default theme before theme 20 has loaded. The steps after this
        // let it arrive, and it must not replace the one on show.
        Themes.SwitchTheme(LevelType.Default);
        Driver.Step(3);

        Assert.Equal(0, Themes.ThemeId);
        Assert.Same(shown, Assert.Single(Scene.All<EnvironmentController>()));
    }

    [Fact]
    public void An_unknown_theme_is_logged_and_changes_nothing()
    {
        Game.Start();
        Themes.SwitchTheme(7);
        Driver.Step(3);

        // Taking the error out also keeps it from failing the test when the game is disposed.
        Assert.Contains("Theme meta is missing for themeId=7", Assert.Single(Game.TakeErrors()));
        Assert.Equal(0, Themes.ThemeId);
    }

    /// <summary>
    /// Without bridges the theme stays 0. With them it is 20, or 2 if the parallax world is
    /// switched on as well.
    /// </summary>
    [Theory]
    [InlineData(false, false, 0)]
    [InlineData(true, false, 20)]
    [InlineData(true, true, 2)]
    public void A_bridge_level_takes_the_theme_that_the_switches_allow(bool hasBridges, bool isParallax, int themeId)
    {
        Game.With<DestroyableFloorConfig>(c => c.IsEnabled = hasBridges)
            .With<ParallaxEnvironmentConfig>(c => c.IsEnabled = isParallax)
            .Start();
        Themes.SwitchTheme(LevelType.DestroyableFloor);
        Driver.Step(3);

        Assert.Equal(themeId, Themes.ThemeId);
        // The pattern is also false for null and for other controllers, so it fits the cases
        // without parallax.
        Assert.Equal(isParallax, Themes.GetThemeObject() is ParallaxEnvironmentController { IsBridgeEnabled: true });
    }

    /// <summary>
    /// The two results are without and with the bridge defence. A bridge level that is also a boss
    /// level has no bridge in either case, so the flags cannot be judged one by one.
    /// </summary>
    [Theory]
    [InlineData(LevelType.DestroyableFloor, true, true)]
    [InlineData(LevelType.Dragon, false, true)]
    [InlineData(LevelType.BossRoll, false, true)]
    [InlineData(LevelType.Snake, false, false)]
    [InlineData(LevelType.DestroyableFloor | LevelType.BossEight, false, false)]
    public void The_bridge_defence_adds_bosses_and_dragons_to_the_bridge_levels(LevelType type, bool plain, bool defended) =>
        Assert.Equal(
            (plain, defended),
            (DestroyableFloorController.HasBridge(type, false), DestroyableFloorController.HasBridge(type, true))
        );
}
