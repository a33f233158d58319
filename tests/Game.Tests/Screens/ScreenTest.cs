/*
 * Gives UI tests a running framework and screens that report on themselves. The constructor builds
 * Ui from Types and makes every new Probe write into the test's own Heard list. A Probe's hooks
 * all pass through Tell, which adds a word and then runs OnStep, where a test can interfere. Props
 * supplies callbacks that write into the same list, so screen steps and caller answers appear in
 * one order.
 */
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Screens;

/// <summary>Sets up the UI framework with five small screens. They write what happens to them into <see cref="Heard"/>.</summary>
public abstract class ScreenTest : EngineTest
{
    protected static readonly Type[] Types = [typeof(Menu), typeof(Bar), typeof(Shop), typeof(Gift), typeof(Hint)];
    protected static readonly Vector2 Middle = Screen.Size / 2;

    protected ScreenTest()
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        Ui = UiFrameworkBootstrapper.Initialize(UISettings.Of(Types), camera, new DiUIElementFactory(), autoPreload: false);
        // Must be in place before the first screen is made, or its words would go to its own list.
        // With autoPreload off, no screen is preloaded before this line.
        Scene.Made += component => (component as Probe)?.Heard = Heard;
    }

    protected IUiManager Ui { get; }
    protected List<string> Heard { get; } = [];

    protected static void Tap(Vector2 at)
    {
        // Press and release are given a step each, so the press is handled before the release
        // arrives.
        InputQueue.Press(at);
        Step();
        InputQueue.Release(at);
        Step();
    }

    protected static T Outcome<T>(Task<T> task)
    {
        // Checked first because Result would block on an unfinished task.
        Assert.True(task.IsCompletedSuccessfully);
        return task.Result;
    }

    protected Wish Props(string name) =>
        new()
        {
            OnOpened = () => Heard.Add($"{name}.opened"),
            OnClosed = () => Heard.Add($"{name}.closed"),
            OnFailedToShow = () => Heard.Add($"{name}.failed"),
        };

    /// <summary>
    /// Reading empties the list, so a second call returns only newer words.
    /// </summary>
    protected string TakeHeard()
    {
        string words = string.Join(' ', Heard);
        Heard.Clear();
        return words;
    }

    /// <summary>Checks that nothing keeps a tap from reaching a newly opened menu.</summary>
    protected void AssertUsable()
    {
        // Gives running transitions time to end before pending openings are checked.
        Step(30);
        Assert.False(UiManagerExtensions.IsAnyOpenPending);
        Ui.OpenSync<Menu>();
        Step();
        // Removes the words of opening the Menu, so that only the tap can satisfy the comparison.
        Heard.Clear();
        Tap(Middle);
        Assert.Equal("Menu.tap", TakeHeard());
    }

    public sealed class Wish : GameScreenProperties;

    public abstract class Probe : GameScreen<Wish>
    {
        public List<string> Heard = [];
        public Action<string>? OnStep;

        /// <summary>
        /// The 300 by 300 area is what a tap at Middle hits.
        /// </summary>
        protected override Element Sketch() => Stack(Tappable(Stack()).Sounding(null).Sized(300, 300).OnTap(() => Tell("tap")));

        protected override void OnCreated() => Tell("created");

        protected override void OnOpening() => Tell("opening");

        protected override void OnOpened() => Tell("opened");

        protected override void OnClosing() => Tell("closing");

        protected override void OnClosed() => Tell("closed");

        protected override void OnDestroyed() => Tell("destroyed");

        protected override void OnPropertiesUpdated() => Tell("updated");

        void Tell(string step)
        {
            // Added before OnStep runs, so a step is heard even if its handler throws.
            Heard.Add($"{GetType().Name}.{step}");
            OnStep?.Invoke(step);
        }
    }

    [OnLayer(ScreenLayer.Panels, 1)]
    public sealed class Menu : Probe;

    [OnLayer(ScreenLayer.Panels, 2, LoadOnDemand = true)]
    public sealed class Bar : Probe
    {
        /// <summary>
        /// Gives the Bar real transitions, driven by Animator clips of 0.1 seconds.
        /// </summary>
        protected override void OnCreate()
        {
            Object.Add<Animator>().State("Show", new AnimationClip(0.1f)).State("Hide", new AnimationClip(0.1f));
            Object.Add<TransitionWithAnimator>();
        }
    }

    [OnLayer(ScreenLayer.Popups)]
    public sealed class Shop : Probe
    {
        protected override void OnCreate() => Object.Add<PopTransition>();
    }

    [OnLayer(ScreenLayer.Popups, LoadOnDemand = true, DestroyOnClose = true)]
    public sealed class Gift : Probe
    {
        protected override void OnCreate() => Object.Add<PopTransition>();
    }

    /// <summary>
    /// Adds no transition, so tests see it open and close within the call itself, as with Menu.
    /// </summary>
    [OnLayer(ScreenLayer.Popups, DestroyOnClose = true)]
    public sealed class Hint : Probe
    {
        public Hint() => DontShowBlockBackground = true;
    }
}
