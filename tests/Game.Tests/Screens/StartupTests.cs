/*
 * Checks which screens are prepared at start-up, that every concrete screen of the game is in its
 * settings, and how the preloader holds back work until CompleteStartup.
 */
using Tumbrix.Meta.Revives.Screens;
using Tumbrix.Ui.LevelFlow.Intro;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Screens;

public sealed class StartupTests : ScreenTest
{
    [Theory]
    [InlineData(true, false, "LevelIntroPanel")]
    [InlineData(false, true, "LevelRevivePopup")]
    public void The_screens_of_features_that_are_on_are_prepared_at_start_up(bool intro, bool newRevive, string prepared)
    {
        RemoteConfigs.GetItemOrDefault<LevelIntroConfig>().IsEnabled = intro;
        RemoteConfigs.GetItemOrDefault<UIConfig>().NewReviveFlowEnabled = newRevive;
        var settings = UISettings.Of(typeof(LevelIntroPanel), typeof(LevelRevivePopup), typeof(Gift));

        // Gift is on demand in both rows, so exactly one screen may remain that is not.
        Assert.Equal(
            prepared,
            Assert.Single(StartupScreens.CreateRuntimeSettings(settings).Screens, screen => !screen.LoadOnDemand).Type.Name
        );
        // The settings passed in must stay as they were: the runtime settings are changed on a
        // copy.
        Assert.All(settings.Screens, screen => Assert.True(screen.LoadOnDemand));
    }

    [Fact]
    public void Every_screen_of_the_game_names_its_layer()
    {
        var screens = typeof(GameScreen).Assembly.GetTypes().Where(type => !type.IsAbstract && type.IsSubclassOf(typeof(UIScreenBase)));

        // Whatever is left after Except is a screen class without an entry in the settings.
        Assert.Empty(screens.Except(UISettings.OfGame().Screens.Select(screen => screen.Type)));
    }

    [Fact]
    public void The_preloader_makes_what_is_not_on_demand_and_holds_work_back_until_the_end_of_start_up()
    {
        var preloader = new UiPreloader(Ui, Ui.Settings);
        preloader.RunWhenReady(() => Heard.Add("first"));
        preloader.RunWhenReady(() => throw new InvalidOperationException());
        preloader.RunWhenReady(() => Heard.Add("second"));
        preloader.PreloadAsync(App.Token).Forget();
        Assert.False(preloader.IsReady);
        Step(3);
        Assert.True(preloader.IsReady);
        preloader.CompleteStartup();
        // The second call must not run the held work again, as first and second are expected once
        // each. The throwing entry costs one logged error and does not stop those after it. Work
        // handed in later runs at once.
        preloader.CompleteStartup();
        preloader.RunWhenReady(() => Heard.Add("late"));

        Assert.Equal("Menu.created Hint.created Shop.created first second late", TakeHeard());
        Assert.Single(TakeErrors());
    }
}
