/*
 * Checks how the game is wired together and how it starts, from the table of bindings to the
 * splash screen and a second start in one process. The tests marked Always work on the binding
 * rows and on compiled types through reflection, without starting a game. The rest run a game,
 * usually prepared through With for configuration and Before for actions ahead of the start, and
 * then look at its state, its records or the support panel. Errors that a test causes on purpose
 * are collected with TakeErrors, because errors left in the log fail a test at its end.
 */
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Tumbrix.Core.Boot;
using Tumbrix.Gameplay.Cannon.Health;
using Tumbrix.Meta.Economy;
using Tumbrix.Ui.Settings;

namespace Tumbrix.Game.Tests.Boot;

public sealed class StartTests : GameTest
{
    /// <summary>
    /// Names of the boolean fields that Switch treats as switches. A boolean under another name
    /// keeps its value, so a new kind of switch has to be listed here to take part in the all-on
    /// and all-off starts.
    /// </summary>
    static readonly string[] switchNames =
    [
        "Enabled",
        "IsEnabled",
        "IsFeatureEnabled",
        "IsDefenceEnabled",
        "ServerFeatureEnabled",
        "ShowAdsExplainingPopup",
    ];

    /// <summary>
    /// Looks among inactive objects too, so the splash is found after it has been hidden. Single
    /// throws unless there is exactly one.
    /// </summary>
    static SplashScreenView Splash => Scene.All<SplashScreenView>(inactive: true).Single();

    [Fact, Trait("When", "Always")]
    public void Each_service_is_bound_once_in_a_row_of_its_own()
    {
        var rows = GameBindings.Rows();

        var crowded = rows.GroupBy(binding => binding.Row).Where(row => row.Count() > 1).SelectMany(row => row);
        // Skip(1) passes over the first binding of a type and ID, so just the repeats are
        // reported, while crowded holds all the rows that share a number.
        var doubled = rows.GroupBy(binding => (binding.Type, binding.Id)).SelectMany(same => same.Skip(1));

        string[] faults = [.. crowded.Union(doubled).Select(binding => $"{binding.Type.Name} ({binding.Row})")];
        // Takes the last row as the highest, which holds as long as Rows returns them in ascending
        // order.
        string remedy = $"Rows from {rows[^1].Row + 1} on are free.";
        Assert.True(faults.Length == 0, $"These share their row with another, or are bound twice: {string.Join(", ", faults)}. {remedy}");
    }

    [Fact, Trait("When", "Always")]
    public void A_service_is_optional_only_where_a_configuration_can_leave_it_out()
    {
        Type[] workWithoutInjection = [typeof(PlayerDataManager), typeof(TapSound)];
        var conditional = ConditionalServices();

        // A field whose type is a generic parameter is passed over, because the parameter itself
        // cannot be looked up among the bound types.
        Assert.Empty(
            from type in typeof(GameBindings).Assembly.GetTypes().Except(workWithoutInjection)
            from point in InjectionPoint.Of(type)
            where point.IsOptional && !point.Field.FieldType.IsGenericParameter && !conditional.Contains(point.Field.FieldType)
            select $"{type.Name}.{point.Field.Name} is always there: = null! instead of a question mark."
        );
    }

    [Fact, Trait("When", "Always")]
    public void A_service_that_a_configuration_can_leave_out_is_required_only_within_its_feature()
    {
        var conditional = ConditionalServices();

        // Types that are conditional themselves are skipped. Another type may require a
        // conditional service if FeatureOf gives both the same namespace prefix.
        Assert.Empty(
            from type in typeof(GameBindings).Assembly.GetTypes()
            where !type.IsAbstract && !conditional.Contains(type)
            from point in InjectionPoint.Of(type)
            let service = point.Field.FieldType
            where !point.IsOptional && conditional.Contains(service) && FeatureOf(type) != FeatureOf(service)
            select $"{type.Name}.{point.Field.Name} may be missing: a question mark instead of = null!."
        );
    }

    [Theory]
    [InlineData(null)]
    [InlineData(true)]
    [InlineData(false)]
    public void The_game_reaches_its_menu_however_its_features_are_switched(bool? allOn)
    {
        // Null leaves the shipped configuration alone. By the assertions below, that case has no
        // CannonHealthManager, as with all off, but does have a user ID, as with all on.
        if (allOn is { } isOn)
            Game.Before(() => Configurations().ForEach(config => Switch(config, isOn)));

        Game.Start().Driver.Wait(3);

        Assert.Equal(GameState.Waiting, Game.State);
        Assert.True(Game.Get<GameUIStates>().Menu.Battle.IsActiveWithParents());
        Assert.Equal(allOn == true, ProjectContext.Container.Find<CannonHealthManager>() != null);
        Assert.Equal(allOn != false, Game.Record<UserData>().UserID != "");
    }

    [Fact]
    public void A_second_start_in_one_process_shares_nothing_but_the_save()
    {
        var firstHub = Game.Start().Get<SignalHub>();
        string user = Game.Record<UserData>().UserID;
        Game.Get<StatManager>().SetStat(StatType.TotalTumbrixs, 7);

        // The restart also changes the configuration, so finding a CannonHealthManager afterwards
        // shows that the bindings were made anew.
        Game.With<CannonHealthConfig>(config => config.Enabled = true).Restart();

        Assert.NotSame(firstHub, Game.Get<SignalHub>());
        Assert.NotNull(Game.Get<CannonHealthManager>());
        Assert.Equal((7, user), (Game.Get<StatManager>().GetStat(StatType.TotalTumbrixs), Game.Record<UserData>().UserID));
        // A second start of the same version must not add a second entry.
        Assert.Single(Game.Record<AppData>().VersionsPlayed);
    }

    [Fact]
    public void A_missing_binding_is_named_in_the_log_and_on_the_support_panel()
    {
        Game.Before(() => new SceneObject("Needy").Add<Needy>()).Launch();

        Driver.Tap("CopyLogs");

        // The (?s) lets the dot run across line breaks, so the three parts may stand on different
        // lines but must come in this order.
        Assert.All([App.Clipboard, string.Concat(Game.TakeErrors())], log => Assert.Matches("(?s)Needy.*Unbound.*not found", log));
        Assert.Equal(GameState.None, Game.State);
    }

    [Fact]
    public void The_support_panel_leads_to_the_community_where_there_is_one()
    {
        const string link = "https://example.org/club";
        Game.With<LinksConfig>(links => links.CommunityInviteLink = link).Before(() => new SceneObject("Needy").Add<Needy>()).Launch();

        Driver.Tap("CommunityButton");

        Assert.Equal([new Uri(link)], ((HeadlessMachine)App.Machine).Opened);
        Game.TakeErrors();
    }

    [Fact]
    public void A_menu_that_fails_to_open_leaves_the_support_panel_up()
    {
        // Throws from within the dispatch of a state change. The launch has to turn that into one
        // logged error and keep the panel usable.
        Game.Launch().Signal<GameStateChangedSignal>().AddListener((_, _) => throw new InvalidOperationException("no menu"));

        Driver.Wait(5);
        Driver.Tap("CopyUserId");

        Assert.Contains("no menu", Assert.Single(Game.TakeErrors()));
        Assert.Equal(Game.Record<UserData>().UserID, App.Clipboard);
    }

    [Fact]
    public void The_splash_stays_its_minimal_time_from_the_launch()
    {
        Game.With<GameCoreConfig>(config => config.MinimalSplashDuration = 2).Start();

        // The clock may stand 0.15 to 0.25 seconds past the configured 2, so a splash that is cut
        // short fails as well as one that lingers.
        Assert.InRange(Time.RealNow, 2.15, 2.25);
    }

    [Fact]
    public void Support_that_was_offered_stays_even_when_the_game_gets_ready()
    {
        Game.With<GameCoreConfig>(config =>
        {
            config.ShowSupportMessageSeconds = true;
            // One second is shorter than the splash's two, so the offer is already up when the
            // game gets ready.
            config.ShowSupportMessageWaitSeconds = 1;
            config.MinimalSplashDuration = 2;
        });

        Game.Launch().Driver.Wait(5);

        Assert.True(Splash.IsShown);
        Assert.Equal((true, false), (Driver.Sees("CopyUserId"), Driver.Sees("CopyLogs")));
    }

    [Fact]
    public void Errors_are_no_longer_recorded_once_the_splash_has_gone()
    {
        Game.Start();
        Log.Error("long after the start");
        Scene.All<GameLoader>().Single().Fail(new InvalidOperationException("a last word"));

        Assert.Equal(2, Game.TakeErrors().Count);
        // Brings the splash back into view by hand, so that its buttons can be looked at. CopyLogs
        // is missing although two errors were logged, because they came after the splash had gone.
        Splash.Hidden(false).Faded(1);
        Assert.Equal((true, false), (Driver.Sees("CopyUserId"), Driver.Sees("CopyLogs")));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_economy_conversion_reaches_the_cloud_whether_it_or_the_cloud_is_ready_first(bool isCloudFirst)
    {
        // The conversion is off during the start and is switched on in the running game
        // afterwards, which leaves the work to the loader made here.
        Game.With<EconomyConfig>(config => config.EnabledCoinsConversion = false).Start();
        Game.Get<RemoteConfigsManager>().EconomyConfig.EnabledCoinsConversion = true;
        var loader = new AccountLoader();
        Game.Get<DiContainer>().Inject(loader);

        loader.Start();
        // With the wait, the loader has a second to connect before the migration is requested.
        // Without it, the request follows Start at once.
        if (isCloudFirst)
            Driver.Wait(1);
        loader.MigrateOldData();
        Driver.Wait(1);

        var stored = Backend.Device.Await(CloudStorage.Read(Game.Get<NakamaServer>().Client, [nameof(ServerEconomyConversionData)]));
        Assert.True(stored.Open<ServerEconomyConversionData>()!.IsConverted);
    }

    [Fact]
    public void Nothing_keeps_a_game_in_memory_once_it_is_over()
    {
        var first = PlayAndEnd();
        GC.Collect();

        Assert.False(first.IsAlive);

        // Must stay a method of its own that is not inlined, or a temporary in the caller's frame
        // could keep the container alive through the collection. The game is disposed on return,
        // and just a weak reference gets out.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static WeakReference PlayAndEnd()
        {
            using var game = new TestGame().Start();
            return new(game.Get<DiContainer>());
        }
    }

    static HashSet<Type> ConditionalServices() =>
        [.. GameBindings.Rows().Where(binding => binding.IsConditional).Select(binding => binding.Type)];

    /// <summary>
    /// Cuts a namespace down to its feature: Tumbrix.Gameplay.Cannon.Health gives
    /// Tumbrix.Gameplay.Cannon. Modes count one level deeper, so
    /// Tumbrix.Gameplay.Modes.Bosses.Looks gives Tumbrix.Gameplay.Modes.Bosses.
    /// </summary>
    static string FeatureOf(Type type) => Regex.Match(type.Namespace!, @"^Tumbrix\.(Gameplay\.Modes|\w+)\.\w+").Value;

    static List<object> Configurations()
    {
        var registry = new RemoteConfigsManager();
        // OfType drops null values and properties that hold something other than a configuration.
        var listed = registry.GetType().GetProperties().Select(property => property.GetValue(registry)).OfType<RemoteConfigs>();
        return [.. listed, RemoteConfigs.GetItemOrDefault<ServerConfig>()];
    }

    /// <summary>Switches a configuration and its parts, such as each perk, on or off.</summary>
    static void Switch(object config, bool isOn)
    {
        // Properties are not touched, just public instance fields. A list or array of
        // configurations is not entered either, since the name of its type does not end in Config,
        // and a part that is null is skipped.
        foreach (var field in config.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public))
        {
            if (field.FieldType == typeof(bool) && switchNames.Contains(field.Name))
                field.SetValue(config, isOn);
            else if (field.FieldType.Name.EndsWith("Config", StringComparison.Ordinal) && field.GetValue(config) is { } part)
                Switch(part, isOn);
        }
    }

    sealed class Unbound;

    sealed class Needy : Component
    {
        /// <summary>
        /// Declared with null! and no question mark, the service counts as required. Nothing binds
        /// it, so injecting Needy fails.
        /// </summary>
        [Inject]
        public readonly Unbound Unbound = null!;
    }
}
