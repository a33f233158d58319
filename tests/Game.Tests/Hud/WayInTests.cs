/*
 * Follows the player from the menu into a level and out again: the first press, the banner, the
 * intro and its variants, the outro and the teasing of a chest. Most tests start at level 2, as
 * the first level has no start button. They then tap or change the state and check which screens
 * are visible, how long the way takes and where the camera ends. Callbacks are gathered in lists,
 * so both their number and their order are checked.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Cannon.Cameras;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Levels.Tuning;
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Rewards;
using Tumbrix.Meta.Skins;
using Tumbrix.Ui.LevelFlow.Hud;
using Tumbrix.Ui.LevelFlow.Intro;
using Tumbrix.Ui.LevelFlow.Start;
using Tumbrix.Ui.LevelFlow.Tutorials;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Game.Tests.Hud;

public sealed class WayInTests : HudTest
{
    static readonly Vector2 Middle = new(540, 900);

    LevelIntroController Intro => Game.Get<LevelIntroController>();

    [Fact]
    public void The_press_that_starts_the_first_level_goes_on_to_steer_the_cannon()
    {
        Game.Start();
        Assert.False(Ui.IsVisible<StartButtonPanel>());
        Assert.False(Ui.IsVisible<NavBarPanel>());
        Assert.Equal(InventoryHudType.None, Hud.GetActivePanels());

        // The finger is not lifted until the cannon has moved, because the same press must both
        // start the level and steer.
        InputQueue.Press(Middle);
        Driver.Step();
        Assert.Equal(GameState.StartPlay, Game.State);
        // Shows that the level begins after about a second and does not wait for the finger to be
        // released.
        Assert.InRange(SecondsUntilPlaying(), 0.9, 1.3);
        InputQueue.Move(Middle with { X = 900 });
        Driver.Wait(0.5f);

        Assert.True(Game.Get<CannonManager>().GetMainCannon()!.Transform.Position.X > 1);
        Assert.False(Ui.IsVisible<FtueTutorialPanel>());
        Assert.False(Ui.IsVisible<LogoPanelNew>());
        // The finger has to be up before the tap on the pause button, which is a press of its own.
        InputQueue.Release(Middle);
        Driver.Step();
        Driver.Tap("PauseButton");
        Assert.Equal(GameState.Paused, Game.State);
    }

    [Theory]
    [InlineData("plays")]
    [InlineData("was closed before")]
    [InlineData("is closed meanwhile")]
    [InlineData("stands still")]
    [InlineData("is tapped")]
    public void The_banner_calls_back_once_and_in_order_when_it(string happening)
    {
        StartAtLevel(2);
        var banner = Game.Get<LogoPanelController>();
        List<string> calls = [];
        if (happening == "was closed before")
            banner.Close();

        banner.PlayLevelStart(() => calls.Add("hud"), () => calls.Add("finish"));
        Driver.Step(2);
        if (happening == "is closed meanwhile")
            banner.Close();
        // With its animator frozen the banner never reaches its end by itself, so the callbacks
        // must come by another way within 5 s.
        if (happening == "stands still")
            Ui.GetScreen<LogoPanelNew>()!.Animator!.Speed = 0;
        if (happening == "is tapped")
            Driver.TapAt(Middle);

        Driver.Until(
            () => calls.Count == 2,
            seconds: happening switch
            {
                "stands still" => 5,
                "is tapped" => 0.1f,
                _ => 1.1f,
            }
        );
        // Leaves time for a late second call, which would make the list longer than two.
        Driver.Wait(5);
        Assert.Equal(["hud", "finish"], calls);
    }

    [Theory]
    [InlineData(0, false, typeof(LevelIntroPanel), 1.4)]
    [InlineData(0, true, typeof(LevelIntroPanel), 0.35)]
    [InlineData(1, false, typeof(LevelIntroShortenedPanel), 0.65)]
    public void The_start_button_leads_through_the_intro_to_a_level_in_place(int attempts, bool tapsThrough, Type intro, double atMost)
    {
        StartAtLevel(2);
        // Set before the button is tapped, since the number of attempts decides which intro opens.
        Game.Get<StatManager>().SetStat(StatType.LevelAttempts, attempts);

        Driver.Tap("StartButton");
        Assert.True(Ui.IsVisible(intro));
        Assert.True(Intro.IsIntroPlaying);
        Driver.Step(2);
        if (tapsThrough)
            Driver.TapAt(Middle);

        Assert.InRange(SecondsUntilPlaying(), 0.1, atMost);
        Assert.False(Ui.IsVisible(intro));
        Assert.False(Intro.IsIntroPlaying);
        Assert.False(Ui.IsVisible<StartButtonPanel>());
        Assert.False(Ui.IsVisible<NavBarPanel>());
        // Also after a tap the camera and the cannon must stand exactly where play expects them,
        // and not where the intro was cut off.
        Assert.Equal(Game.Get<CameraPositionController>().GameplayPositionY, Game.Get<Camera>().Transform.Position.Y, 0.001f);
        Assert.Equal(0, Game.Get<CannonManager>().GetMainCannon()!.Transform.Position.X, 0.01f);
    }

    [Fact]
    public void The_intro_shows_the_cannon_in_the_skin_that_it_wears()
    {
        StartAtLevel(2);
        Game.Get<ItemSkinsHelper>().TryUnlockSkin("weapon_view_circus", equip: true);

        Driver.Tap("StartButton");

        // The picture's name joins the cannon and the skin, so the default cannon in the circus
        // skin is default-circus.
        Assert.Equal("cannon/default-circus", Driver.Expect("LevelIntroPanel/CannonImage").Get<Picture>()!.Sprite);
    }

    [Fact]
    public void No_tap_jumps_over_the_choice_of_boosters_or_the_end()
    {
        StartAtLevel(2);
        List<string> calls = [];
        LevelIntroPanelBaseScreenProperties properties = new()
        {
            OnResume = () => calls.Add("chosen"),
            OnStartCutScene = () => calls.Add("cut"),
            OnFinished = () => calls.Add("end"),
        };
        var intro = Ui.OpenSync<LevelIntroWithBoostersPanel>(properties)!;

        // Taps in each frame until the intro closes. The limit of 40 frames ends the loop if it
        // never does, and the list then shows which callback is missing.
        for (int frame = 0; frame < 40 && intro.IsVisible; frame++)
        {
            InputQueue.Press(Middle);
            InputQueue.Release(Middle);
            Driver.Step();
        }

        Assert.Equal(["chosen", "cut", "end"], calls);
    }

    [Fact]
    public void An_intro_that_was_left_keeps_its_hands_off_the_menus_camera()
    {
        StartAtLevel(2);
        Driver.Tap("StartButton");

        // Leaves in the middle of the intro. The 3 s that follow are longer than the whole intro
        // lasts, so a leftover animation would have moved the camera by then.
        Enter(GameState.Waiting);
        Driver.Wait(3);

        Assert.Equal(GameState.Waiting, Game.State);
        Assert.Equal(Game.Get<CameraPositionController>().MenuPositionY, Game.Get<Camera>().Transform.Position.Y, 0.001f);
    }

    [Fact]
    public void The_outro_stands_in_for_the_game_over_screen()
    {
        Game.With<CannonAsCharacterConfig>(character => character.IsEnabled = character.IsLevelOutroEnabled = true).Start().Play();

        Enter(GameState.GameOver);
        Driver.Until("OUCH!", seconds: 3);

        // Nothing is tapped here: the outro has to lead back to the menu by itself.
        Game.Until(GameState.Waiting, seconds: 2);
        Assert.False(Ui.IsVisible<LevelOutroPanel>());
    }

    [Theory]
    [InlineData(false, true, "", "TeasingWithChest")]
    [InlineData(true, false, "Teasing", "TeasingWithChest")]
    [InlineData(true, true, "TeasingWithChest", "Teasing")]
    public void A_level_with_a_chest_is_teased_as_configured(bool isEnabled, bool showChest, string seen, string unseen)
    {
        Game.With<LevelRewardTeasingConfig>(teasing =>
            {
                teasing.IsEnabled = isEnabled;
                teasing.ShowChest = showChest;
            })
            .With<LevelTypeConfig>(types =>
                types.Find(LevelType.Default)!.ChestType = Enum.GetValues<ChestType>().First(type => type != ChestType.None)
            );
        StartAtLevel(2);

        Assert.True(seen == "" || Driver.Sees(seen));
        Assert.False(Driver.Sees(unseen));
    }

    [Fact]
    public void The_wave_runs_through_the_letters_with_their_neighbours()
    {
        var wave = new TextMeshWaveAnimator { CharTimingOverlapping = 1, AnimationProgress = 0.5f };

        // Halfway through, the first of four letters is finished and the last has not begun, with
        // the two between them a third apart.
        Assert.Equal([1, 2 / 3f, 1 / 3f, 0], Enumerable.Range(0, 4).Select(letter => wave.ProgressOf(letter, 4)));
    }
}
