/*
 * Checks the life cycle that an Installer gives to what it binds: creation, injection, Init, ticks
 * and disposal. Each test passes its bindings to Install, which runs them inside
 * ScriptedInstaller.Setup, and the small nested classes write what happens to them into a shared
 * Diary. The order of its entries is the result. An unfinished Promise can hold Setup open to show
 * what must wait for it.
 */
namespace Tumbrix.Game.Tests.Injection;

public sealed class InstallerTests : EngineTest
{
    readonly Diary diary = [];

    [Fact]
    public void Everything_is_injected_before_the_first_init_and_started_once_in_order()
    {
        Install(installer =>
        {
            // Prop is put in the scene but never bound, yet it is started too. It comes last
            // although it was created first, since bound objects start in the order of their
            // bindings.
            new SceneObject("Prop").Add<Prop>();
            installer.FromNew<Early>();
            installer.FromNew<Late>();
            installer.BindObject(new SceneObject("Listed").Add<Prop>());
        });

        Assert.Equal(["Late created", "Early sees an injected Late", "Late", "Listed", "Prop"], diary);
    }

    [Fact]
    public void A_later_component_is_injected_before_its_first_hook_but_not_started()
    {
        Install(_ => { });

        // Writing the entry needs the injected Diary, so injection must come before OnCreate.
        // There is no "Late" entry, because Init is not called.
        new SceneObject("Later").Add<Late>();

        Assert.Equal(["Late created"], diary);
    }

    [Fact]
    public void Ticks_wait_for_init_and_outlive_a_failing_neighbour()
    {
        var loading = new Promise();
        Install(
            installer =>
            {
                // The failing ticker is bound first, so the other one gets its turn only if the
                // exception is caught for each object.
                installer.BindObject(new Ticker(() => throw new InvalidOperationException("stuck")));
                installer.BindObject(new Ticker(() => diary.Add("tick")));
            },
            loading.Task
        );
        Step(3);
        Assert.Empty(diary);

        loading.SetResult();
        // Three steps give two ticks, since the first step passes before ticking begins. The
        // failing ticker logs one error for each of the same two ticks.
        Step(3);

        Assert.Equal(["tick", "tick"], diary);
        Assert.Equal(2, TakeErrors().Count(error => error.Contains("stuck", StringComparison.Ordinal)));
    }

    [Fact]
    public void Quitting_during_setup_starts_nothing()
    {
        var loading = new Promise();
        Install(installer => installer.FromNew<Late>(), loading.Task);

        App.Quit();
        loading.SetResult();
        Step(2);

        // Not even "Late created" may appear, so the bound component must not come to life while
        // loading holds up the installer.
        Assert.Empty(diary);
    }

    [Fact]
    public void A_destroyed_installer_unregisters_and_disposes_what_it_bound()
    {
        var installer = Install(installer => installer.BindObject(new Ticker(dispose: () => diary.Add("disposed"))));

        installer.Object.Destroy();

        Assert.Equal(["disposed"], diary);
        Assert.Null(ProjectContext.Container.Find<Ticker>());
    }

    /// <summary>
    /// The diary is registered first, because the bound objects have it injected. The callback
    /// fills in Bind and Loading before Install reaches Setup. Forget does not wait for the end,
    /// but without a loading task Setup returns a finished one, and the tests can check the diary
    /// without a Step.
    /// </summary>
    Installer Install(Action<Installer> bind, Task? loading = null)
    {
        ProjectContext.Container.RegisterInstance(new(diary));
        var installer = new SceneObject("Installer").Add<ScriptedInstaller>(it =>
        {
            it.Bind = bind;
            it.Loading = loading;
        });
        installer.Install().Forget();
        return installer;
    }

    sealed class Diary : List<string>;

    sealed class ScriptedInstaller : Installer
    {
        public Action<Installer> Bind = null!;
        public Task? Loading;

        protected override Task Setup()
        {
            Bind(this);
            return Loading ?? Task.CompletedTask;
        }
    }

    sealed class Early : IInitializable
    {
        [Inject]
        readonly Late late = null!;

        /// <summary>
        /// Writes through the diary of Late, so it would fail if Late had not been injected before
        /// this first Init.
        /// </summary>
        public void Init() => late.Diary.Add("Early sees an injected Late");
    }

    sealed class Late : Component, IInitializable
    {
        [Inject]
        public readonly Diary Diary = null!;

        public void Init() => Diary.Add("Late");

        protected override void OnCreate() => Diary.Add("Late created");
    }

    sealed class Prop : Component, IInitializable
    {
        [Inject]
        readonly Diary diary = null!;

        public void Init() => diary.Add(Object.Name);
    }

    sealed class Ticker(Action? tick = null, Action? dispose = null) : ITickable, IDisposable
    {
        public void Tick() => tick?.Invoke();

        public void Dispose() => dispose?.Invoke();
    }
}
