/*
 * Checks the passing notices of the menu: toasts, the notice for a rewarded video, the tutorial
 * pointer and flying resources. The tests request them through the utility classes or Ui, let time
 * pass with Driver and then read the scene. Toasts collects the texts of the toasts that exist at
 * that moment, and Fly starts a flight of diamonds to a fixed goal. Where Time.Scale is 0, a
 * notice that still leaves must be running on real time.
 */
using System.IO;
using Tumbrix.Meta.Advertising.Screens;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Settings;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Nesting;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Game.Tests.Popups;

public sealed class NoticeTests : MenuTest
{
    [Fact]
    public void Toasts_are_spaced_from_the_request_before_and_leave_on_real_time()
    {
        Time.Scale = 0;
        string[] messages = ["one", "two", "three"];
        var firstSeen = new Dictionary<string, int>();
        // The step comes after the body, so a toast that exists right after its request is noted
        // for that same frame. TryAdd keeps the first sighting.
        for (int frame = 0; frame < 30; frame++, Driver.Step())
        {
            if (frame is 0 or 3 or 6)
                TinyMessageUtils.ShowTinyMessage(Ui, messages[frame / 3], 1);
            foreach (string toast in Toasts())
                firstSeen.TryAdd(toast, frame);
        }

        Assert.Equal(0, firstSeen["one"]);
        Assert.InRange(firstSeen["two"], 12, 13);
        // The requests come at frames 0, 3 and 6, and a toast waits about 12 frames from the
        // request before its own: 0 + 12 = 12 and 3 + 12 = 15. Counting from the previous toast's
        // appearance would put the third near frame 24.
        Assert.InRange(firstSeen["three"], 15, 16);
        Driver.Wait(1.2f);
        Assert.Empty(Toasts());
    }

    [Fact]
    public void A_toast_replaces_those_on_its_topic_alone()
    {
        // Power 2 and Power 3 each replace the toast that shares their topic. A null topic
        // replaces nothing and is not replaced.
        foreach (string news in (string[])["Power 1", "Outpost lost", "Power 2", "Power 3"])
            TinyMessageUtils.ShowTinyMessage(Ui, news, topic: news.StartsWith("Power", StringComparison.Ordinal) ? "power" : null);
        Driver.Wait(1);

        Assert.Equal(["Power 3", "Outpost lost"], Toasts());
    }

    [Fact]
    public void Closing_drops_waiting_toasts_and_their_timers()
    {
        TinyMessageUtils.ShowTinyMessage(Ui, "shown", 0.5f);
        TinyMessageUtils.ShowTinyMessage(Ui, "waiting", 5);
        Ui.Close<TinyMessagePopup>();
        // This toast would vanish early if the half-second timer of the first one survived the
        // closing, since the check comes after a whole second.
        TinyMessageUtils.ShowTinyMessage(Ui, "later", 5);
        Driver.Wait(1);

        Assert.Equal(["later"], Toasts());
    }

    [Fact]
    public void A_toast_lies_on_no_title_and_no_button_also_when_a_popup_opens_under_it()
    {
        // The toast is there before the popup, so it has to make way when the title and buttons
        // appear under it.
        TinyMessageUtils.ShowTinyMessage(Ui, "Hello", duration: 5);
        Driver.Tap("SettingsButton");
        Driver.Wait(0.5f);

        Assert.False(Driver.Expect("Hello").Above<Adornment>()!.Object.Box.ScreenRect.Overlaps(Driver.Expect("SETTINGS").Box.ScreenRect));
        Assert.Empty(FreeRoom.Faults());
    }

    [Fact]
    public void More_toasts_than_a_screen_holds_stay_where_they_are_when_a_popup_opens()
    {
        // Fourteen toasts leave no free room to move to, so here the first one must keep its place
        // instead of making way.
        for (int i = 0; i < 14; i++)
            TinyMessageUtils.ShowTinyMessage(Ui, $"toast {i}", duration: 5);
        Driver.Wait(0.5f);
        var place = Driver.Expect("toast 0").Box.ScreenRect;
        Driver.Tap("SettingsButton");
        Driver.Wait(0.5f);

        Assert.Equal(place, Driver.Expect("toast 0").Box.ScreenRect);
    }

    [Fact]
    public void A_save_that_fails_is_told_once()
    {
        for (int failure = 0; failure < 2; failure++)
        {
            // A directory with the name of the file that Commit writes makes the write fail;
            // deleting it lets the next commit succeed. Two failures with a success between them
            // must still give a single toast.
            var obstacle = Directory.CreateDirectory(System.IO.Path.Combine(Game.Folder, "preferences.json.new"));
            Preferences.Set("probe", $"{failure}");
            Assert.False(Preferences.Commit());
            obstacle.Delete();
            Assert.True(Preferences.Commit());
            Driver.Wait(1);
        }

        Assert.Equal([Localization.GetTranslation("SAVING_FAILED")], Toasts());
    }

    [Fact]
    public void A_save_that_fails_behind_the_splash_is_told_in_the_menu()
    {
        Directory.CreateDirectory(System.IO.Path.Combine(Game.Folder, "preferences.json.new"));
        // The failing commit runs during the restart, ahead of the menu, so the message has to be
        // kept until the menu can show it.
        Game.Before(() => Preferences.Set("probe", "1")).Before(() => Preferences.Commit()).Restart(crash: true);

        Assert.Equal([Localization.GetTranslation("SAVING_FAILED")], Toasts());
    }

    [Fact]
    public void The_video_notice_leaves_after_a_second_while_the_game_stands_still()
    {
        Time.Scale = 0;
        var notice = Ui.OpenSync<RewardedVideoLoadingPopup>()!;
        // The notice is there at 0.9 seconds and gone at 1.1, although game time stands still.
        Driver.Wait(0.9f);
        Assert.True(notice.IsVisible);
        Driver.Wait(0.2f);
        Assert.False(notice.IsVisible);
    }

    [Fact]
    public void The_pointer_goes_at_a_touch_and_lets_it_through()
    {
        var button = Driver.Expect("SettingsButton");
        Ui.OpenSync<TutorialPointerPopup>(new TutorialPointerPopupProperties(button.Box.WorldCenter, 180));
        var arrow = Driver.Expect("Arrow").Box.ScreenRect;
        Assert.False(button.Box.ScreenRect.Overlaps(arrow));
        // The arrow must not cover the button, but has to lie within 40 of it.
        Assert.True(button.Box.ScreenRect.Grown(40).Overlaps(arrow));

        Driver.Tap("SettingsButton");

        Assert.Equal((false, true), (Ui.IsVisible<TutorialPointerPopup>(), Ui.IsVisible<SettingsPopup>()));
    }

    [Fact]
    public void The_pointer_survives_the_second_click_of_a_double_click_on_what_opened_it()
    {
        var place = new Vector2(540, 900);
        Driver.TapAt(place);
        Ui.OpenSync<TutorialPointerPopup>(new TutorialPointerPopupProperties(Driver.Expect("SettingsButton").Box.WorldCenter, 180));
        // The second tap comes 0.25 seconds after the one before the opening and must be ignored.
        // The third, 0.2 seconds later, closes the pointer, so an ignored tap does not prolong the
        // protection.
        Driver.Wait(0.25f);
        Driver.TapAt(place);
        Assert.True(Ui.IsVisible<TutorialPointerPopup>());

        Driver.Wait(0.2f);
        Driver.TapAt(place);
        Assert.False(Ui.IsVisible<TutorialPointerPopup>());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Every_flight_calls_back_once_and_the_popup_goes(bool isDestroyedMidway)
    {
        int landed = 0;
        // The first callback throws. That must be logged as the one error and must not keep the
        // second flight from landing.
        Fly(() => throw new InvalidOperationException("A failed grant"));
        Fly(() => landed++);
        Driver.Wait(0.5f);
        Assert.Equal(0, landed);

        if (isDestroyedMidway)
            Ui.GetScreen<FlyingResourcesPopup>()!.Object.Destroy();
        Driver.Wait(2);

        Assert.Equal((1, false), (landed, Ui.IsVisible<FlyingResourcesPopup>()));
        Assert.Single(Game.TakeErrors());
    }

    [Fact]
    public void A_flight_from_outside_starts_at_the_edge_and_ends_at_its_goal()
    {
        Fly(null);
        var icon = Scene.All<FlyingResourceItem>().Single();
        // The flight is asked to start at x = -50, outside the screen, and is moved to the edge.
        Assert.Equal(0, icon.Box.Position.X);

        var last = Vector3.Zero;
        // Keeps the last position seen before the icon is destroyed. The final step itself is not
        // seen, hence the tolerance of 1.5 around the goal.
        for (; icon.IsAlive(); Driver.Step())
            last = icon.Transform.Position;
        Assert.InRange(Vector2.Distance(last.XY, new(3, 6)), 0, 1.5f);
    }

    static List<string> Toasts() => [.. Scene.All<TinyMessageItem>().Select(toast => toast.Object.Below<Label>()!.Text)];

    void Fly(Action? onComplete) =>
        FlyingResourceUtils.ShowFlyingResource(Ui, new(-50, 0, 0), new(3, 6, 0), InventoryType.Diamond, new(5, 0), onComplete);
}
