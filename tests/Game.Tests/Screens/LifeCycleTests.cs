/*
 * Drives single screens through opening and closing with the engine stepped by hand, and compares
 * the words in Heard with the expected order. A test opens through Ui, calls Step so that
 * transitions can run, then reads TakeHeard, which also empties the list, so an assertion covers
 * only what happened since the last read or clear. Words such as a.opened come from the callbacks
 * in Props and mix with the screens' own words. Several tests end with AssertUsable, which fails
 * if an input blocker or a pending opening is left behind.
 */
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Screens;

public sealed class LifeCycleTests : ScreenTest
{
    /// <summary>
    /// Absent from Types, from which the UI settings are built, so an attempt to open it has to
    /// fail.
    /// </summary>
    sealed class Unregistered : Probe;

    sealed class Faulty : UITransition
    {
        public override void AnimateOpen(Transform target, Action onTransitionComplete) => throw new InvalidOperationException();

        /// <summary>
        /// Completes twice on purpose: the second call must not produce another closed step.
        /// </summary>
        public override void AnimateClose(Transform target, Action onTransitionComplete)
        {
            onTransitionComplete();
            onTransitionComplete();
        }

        public override void Abort() { }
    }

    [Fact]
    public void The_steps_come_in_their_order_also_while_the_game_is_paused()
    {
        // Opened and Closed are still expected after Step(30), so transitions must not depend on
        // scaled time.
        Time.Scale = 0;
        // These handlers record state and activity at the moment of each event. Their words come
        // before the screen's own, as in "Created(Closed,off) Gift.created", so a handler can
        // prepare a screen before its hook runs.
        foreach (var step in Enum.GetValues<UIElementEvent>())
            Ui.AddEventForAllElements(step, e => Heard.Add($"{step}({e.ElementState},{(e.Object.IsActiveInTree ? "on" : "off")})"));

        var task = Ui.Open<Gift>(Props("a"));
        Assert.Equal("Created(Closed,off) Gift.created Opening(Opening,on) Gift.opening", TakeHeard());
        Assert.True(Ui.IsInputBlocked);
        Assert.True(Ui.IsOpenPending<Gift>());
        // IsVisible and IsShown differ only during transitions: here, while opening, the first is
        // true and the second false. While closing, further down, it is the other way round.
        Assert.True(Ui.IsVisible<Gift>());
        Assert.False(Ui.IsShown<Gift>());
        Assert.True(Ui.IsAnyPopupOpened);
        // This tap hits the blocked interface. If it got through, Gift.tap would turn up in the
        // next list of words.
        Tap(Middle);
        Step(30);
        Assert.Equal("Opened(Opened,on) Gift.opened a.opened", TakeHeard());
        Assert.False(Ui.IsInputBlocked);
        Assert.False(Ui.IsOpenPending<Gift>());

        Outcome(task)!.UI_Close();
        Assert.Equal("Closing(Closing,on) Gift.closing", TakeHeard());
        Assert.True(Ui.IsInputBlocked);
        Assert.True(Ui.IsShown<Gift>());
        Assert.False(Ui.IsVisible<Gift>());
        Step(30);
        // Gift is marked DestroyOnClose, so destruction follows directly after closing and
        // GetScreen then finds nothing.
        Assert.Equal("Closed(Closed,off) Gift.closed a.closed Destroyed(Closed,off) Gift.destroyed", TakeHeard());
        Assert.Null(Ui.GetScreen<Gift>());
        AssertUsable();
    }

    [Fact]
    public void Opening_again_only_passes_the_properties_and_answers_every_caller()
    {
        // The second call arrives during the transition: b replaces a, so a hears failed and only
        // b hears opened. The third finds the screen open, so c is answered at once. Only c, the
        // last one passed, hears closed.
        var (first, second) = (Ui.Open<Shop>(Props("a")), Ui.Open<Shop>(Props("b")));
        Step(30);
        var third = Ui.Open<Shop>(Props("c"));
        Ui.Close<Shop>(skipTransition: true);

        Assert.Equal(
            "Shop.created Shop.opening Shop.updated Shop.opened a.failed b.opened Shop.updated c.opened Shop.closing Shop.closed c.closed",
            TakeHeard()
        );
        Assert.All([first, second, third], task => Assert.Same(Ui.GetScreen<Shop>(), Outcome(task)));
    }

    [Theory]
    [InlineData("outside")]
    [InlineData("opening")]
    [InlineData("opened")]
    public void Closed_while_opening_it_still_takes_every_step_once(string from)
    {
        // Closes the Shop from inside the step named by the test row. "outside" matches no step,
        // so in that row the test itself calls Close after Open has returned.
        Ui.AddEventForAllElements(UIElementEvent.Created, e => (e as Shop)?.OnStep = step => (step == from ? e : null)?.UI_Close());
        var task = Ui.Open<Shop>(Props("a"));
        if (from == "outside")
            Ui.Close<Shop>();
        Step(60);

        Assert.Equal("Shop.created Shop.opening Shop.opened a.opened Shop.closing Shop.closed a.closed", TakeHeard());
        Assert.NotNull(Outcome(task));
        AssertUsable();
    }

    [Fact]
    public void Opened_while_closing_it_closes_with_the_last_properties()
    {
        var shop = Ui.OpenSync<Shop>(Props("a"), skipTransition: true)!;
        shop.UI_Close();
        Heard.Clear();
        UiManagerExtensions.OpenDropped += _ => Heard.Add("dropped");

        // The direct call returns null and fails its properties, while Open and OpenSync below
        // hand back the screen that is closing.
        Assert.Null(Ui.OpenScreen<Shop>(Props("direct")));
        Assert.Same(shop, Outcome(Ui.Open<Shop>(Props("b"))));
        // Properties of the wrong type are logged as the single error and do not replace b, which
        // is why b.closed is still heard.
        Assert.Same(shop, Ui.OpenSync<Shop>(new ScreenPropertiesBase()));
        Step(30);
        Assert.Equal("direct.failed dropped dropped Shop.closed b.closed", TakeHeard());
        Assert.Contains("Properties passed have wrong type!", Assert.Single(TakeErrors()));
        AssertUsable();
    }

    [Fact]
    public void Reopened_by_its_own_closing_callback_it_is_not_destroyed()
    {
        // Hint is marked DestroyOnClose, yet its callback opens it again before destruction is
        // due, so the screen must survive. It has no transition, so all of this happens inside
        // UI_Close without a Step.
        var hint = Ui.OpenSync<Hint>(new Wish { OnClosed = () => Ui.Open<Hint>(Props("b")) })!;
        Heard.Clear();
        hint.UI_Close();

        Assert.Equal("Hint.closing Hint.closed Hint.opening Hint.opened b.opened", TakeHeard());
        Assert.True(hint.IsAlive());
    }

    [Theory]
    [InlineData(UIElementState.Opening, "Shop.destroyed a.failed")]
    [InlineData(UIElementState.Opened, "Shop.destroyed a.closed")]
    [InlineData(UIElementState.Closing, "Shop.destroyed a.closed")]
    public void Destroyed_with_its_owner_it_answers_and_leaves_no_blocker(UIElementState state, string expected)
    {
        var owner = Ui.OpenSync<Hint>()!;
        // Only the Opening row keeps the transition, which holds the Shop in that state. The other
        // rows need it open at once.
        var task = Ui.Open<Shop>(Props("a"), skipTransition: state != UIElementState.Opening);
        // Hanging the Shop under the Hint makes it die with its owner, without any call to Close.
        Ui.GetScreen<Shop>()!.Transform.SetParent(owner.Transform);
        if (state == UIElementState.Closing)
            Ui.Close<Shop>();
        Step();
        Heard.Clear();
        owner.Object.Destroy();
        Step();

        Assert.Equal($"Hint.destroyed {expected}", TakeHeard());
        // The task yields null only where the screen never finished opening. In the other rows it
        // had already been answered with the screen.
        Assert.Equal(state == UIElementState.Opening, Outcome(task) is null);
        AssertUsable();
        Ui.OpenSync<Shop>(skipTransition: true);
        Step();
        // A fresh Shop must get its background back, so a hit near the corner finds that and not a
        // leftover blocker.
        Assert.Equal("PopupBackground", HitTest.At(new(10, 10))?.Name);
    }

    [Fact]
    public void A_screen_switched_off_in_its_transition_can_unblock_at_once_and_ends_it_anyway()
    {
        var bar = Ui.OpenSync<Bar>(Props("a"))!;
        // The Bar is switched off while its Animator transition is under way. The unblock request
        // must work before the next Step, and the opening must still reach opened after it.
        bar.Object.IsActive = false;
        Ui.RequestUIInteractionUnblock(bar);
        Assert.False(Ui.IsInputBlocked);
        Step();

        Assert.Equal("Bar.created Bar.opening Bar.opened a.opened", TakeHeard());
    }

    [Fact]
    public void Calls_from_inside_a_step_keep_their_order()
    {
        // Runs inside the closed step of the same Menu. The new cycle may start only after
        // Menu.closed has been heard, and Close must wait its turn behind Open.
        void OpenAndClose()
        {
            Ui.Open<Menu>(Props("b"));
            Ui.Close<Menu>();
        }
        Ui.OpenSync<Menu>(new Wish { OnClosed = OpenAndClose })!.UI_Close();

        Assert.EndsWith("Menu.closed Menu.opening Menu.opened b.opened Menu.closing Menu.closed b.closed", TakeHeard());
    }

    [Fact]
    public void A_popup_that_kills_its_tweens_while_opening_is_open_and_whole()
    {
        var shop = Ui.OpenSync<Shop>()!;
        // Without skipTransition the PopTransition is still running here. Killing its tweens must
        // leave the end values, full scale and alpha 1, and not a half-grown popup.
        Tween.KillAll(shop.Object);

        Assert.Equal((UIElementState.Opened, Vector3.One, 1), (shop.ElementState, shop.Transform.LocalScale, shop.CanvasGroup.Alpha));
        Assert.False(Ui.IsInputBlocked);
    }

    [Fact]
    public void Handlers_hooks_and_transitions_that_throw_end_only_themselves()
    {
        // The handler runs before the created hook, so all six hooks of the Hint throw. With the
        // throwing AnimateOpen and the throwing Opening handler that makes the 8 errors counted
        // below.
        Ui.AddEventForAllElements(UIElementEvent.Created, e => (e as Hint)?.OnStep = _ => throw new InvalidOperationException());
        Ui.AddEventForAllElements(UIElementEvent.Created, e => (e as Hint)?.Object.Add<Faulty>());
        Ui.AddEventForAllElements(UIElementEvent.Opening, e => ArgumentOutOfRangeException.ThrowIfEqual(e is Hint, true));
        Ui.OpenSync<Hint>(Props("a"))!.UI_Close();

        Assert.Equal("Hint.created Hint.opening Hint.opened a.opened Hint.closing Hint.closed a.closed Hint.destroyed", TakeHeard());
        Assert.Equal(8, TakeErrors().Count);
        AssertUsable();
    }

    [Fact]
    public void What_cannot_be_opened_says_so_to_its_caller()
    {
        Assert.Null(Outcome(Ui.Open<Unregistered>(Props("a"))));
        // A token that is already cancelled gives a cancelled task, unlike the unregistered type
        // above, whose task completes with null. Both still call OnFailedToShow.
        Assert.True(Ui.OpenScreenAsync(typeof(Shop), new CancellationToken(canceled: true), Props("b")).IsCanceled);
        Assert.Equal("a.failed b.failed", TakeHeard());

        var menu = Ui.OpenSync<Menu>(new GameScreenProperties(isNestedScreen: true))!;
        // Wrong properties do not stop the opening: the Menu becomes visible without any, and
        // isNestedScreen is ignored along with them.
        Assert.True(menu is { Properties: null, OpenedWithProperties: false, IsNested: false, IsVisible: true });
        Assert.Contains(
            $"[UIFrame] Properties passed have wrong type! ({typeof(GameScreenProperties)} is not valid for {typeof(Menu)})",
            TakeErrors()[1]
        );
        AssertUsable();
    }

    [Fact]
    public void Quitting_ends_pending_openings_and_disposing_calls_nobody_back()
    {
        var task = Ui.Open<Shop>(Props("a"));
        // Drops the created and opening words, so the final list shows that quitting calls neither
        // a.failed nor a.closed.
        Heard.Clear();
        App.Quit();
        UiFrameworkBootstrapper.Dispose(Ui);
        Step();

        Assert.True(task.IsCanceled);
        Assert.False(UiManagerExtensions.IsAnyOpenPending);
        Assert.Equal("Shop.destroyed", TakeHeard());
    }

    [Fact]
    public void Panels_stand_by_their_order_and_the_background_behind_the_topmost_popup_that_wants_it()
    {
        // Lists the names two levels below the main canvas in scene order, which the test takes as
        // the drawing order.
        string Drawn() =>
            string.Join(' ', Scene.All<Box>().Where(box => box.Parent?.Parent == Ui.MainCanvas.Object.Box).Select(box => box.Object.Name));

        // Bar is opened before Menu but stands after it, because its layer order is 2 and Menu's
        // is 1. Popups keep their opening order. Hint sets DontShowBlockBackground, so the
        // background goes behind Shop, and behind Gift once Shop is closed.
        foreach (var type in new[] { typeof(Bar), typeof(Menu), typeof(Gift), typeof(Shop), typeof(Hint) })
            Ui.Open(type, skipTransition: true);
        Assert.Equal("Menu Bar Gift PopupBackground Shop Hint", Drawn());
        Ui.Close<Shop>(skipTransition: true);
        Assert.Equal("Menu Bar PopupBackground Gift Hint", Drawn());
        Assert.True(Ui.IsAnyScreenVisibleOrOpenPending(Ui.Settings, "Popups"));
        Assert.False(Ui.IsAnyScreenVisibleOrOpenPending(Ui.Settings, "Hud"));
    }

    [Fact]
    public void A_routine_can_wait_for_a_screen_to_come_and_go()
    {
        IEnumerator<Wait> Watch()
        {
            yield return new WaitWhileScreenInactive<Shop>(Ui);
            yield return new WaitWhileScreenActive<Shop>(Ui);
        }
        var routine = App.Start(Watch());
        Step(5);
        Ui.Open<Shop>();
        Step(30);
        Ui.Close<Shop>();
        // Three steps are too few for the closing transition, so the Shop still counts as active
        // and the routine must keep waiting.
        Step(3);
        Assert.True(routine.IsRunning);
        Step(30);
        Assert.False(routine.IsRunning);
    }
}
