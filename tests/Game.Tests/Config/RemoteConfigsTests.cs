/*
 * Checks how a configuration is chosen from a local, a delivered and a built-in source by version,
 * and how its JSON text is read into an object. Some tests call RemoteConfigs.Choose directly with
 * the small classes at the end; others go through GetItemOrDefault and RemoteConfigsManager, which
 * share resolved items until App.Reset. A test of that second path has to resolve its own item
 * before the registry reads it. The remaining tests pin what the game's configuration classes
 * answer with default or incomplete tables.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Levels.Tuning;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Config;

public sealed class RemoteConfigsTests : EngineTest
{
    [Theory]
    [InlineData("4.1.2.3", "4.1.2.2", true)]
    [InlineData("4.1.2.3", "4.0.99.99", true)]
    [InlineData("4.1.2.3.7", " 4 .1.2.3", false)]
    [InlineData("4.1.2", null, false)]
    [InlineData("0.0.0.0", "", false)]
    [InlineData("-1.0.0.0", "x.1.1.1", true)]
    [InlineData("-1.0.0.0", "0.0.0.1", false)]
    public void Versions_compare_by_their_four_numbers(string version, string? other, bool isNewer) =>
        Assert.Equal(isNewer, ConfigVersionParsed.FromString(version).IsNewerThan(ConfigVersionParsed.FromString(other)));

    [Theory]
    [InlineData("4.2.0.0", "4.1.0.0", "{'A':'remote'}", "local", "4.2.0.0")]
    [InlineData("4.2.0.0", "4.2.0.0", "{'A':'remote','Version':'9.9.9.9'}", "remote", "4.2.0.0")]
    [InlineData("", "3.0.0.0", "{'A':'remote'}", "remote", "3.0.0.0")]
    [InlineData("", null, null, "built in", null)]
    [InlineData(null, "3.9.9.9", "{'A':'remote'}", "built in", "3.9.9.9")]
    [InlineData(null, "4.0.0.0", "{'A':'remote'}", "remote", "4.0.0.0")]
    [InlineData(null, "4.0.0.0", "null", "delivered", "4.0.0.0")]
    public void The_newest_acceptable_source_wins(string? local, string? remote, string? remoteText, string source, string? version)
    {
        var chosen = RemoteConfigs.Choose(
            local is null ? null : new Sourced { Version = local, Source = "local" },
            new Sourced
            {
                Version = remote,
                JsonText = remoteText,
                Source = "delivered",
            }
        );

        Assert.Equal((source, version), (chosen.Source, chosen.Version));
    }

    [Fact]
    public void A_broken_remote_text_gives_the_item_as_delivered()
    {
        Sourced remote = new() { Version = "5.0.0.0", JsonText = "{'A':" };

        Assert.Same(remote, RemoteConfigs.Choose(null, remote));
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void An_outdated_item_without_a_built_in_text_gives_the_defaults() =>
        Assert.False(RemoteConfigs.Choose(null, new UIConfig { Version = "1.0.0.0", SkinTabEnabled = true }).SkinTabEnabled);

    [Theory]
    [InlineData(null, "<b>Filled</b> has neither Version nor MinVersion set!")]
    [InlineData("1.2", "<b>Filled</b>.Version has invalid format: '1.2'.")]
    public void Faulty_versions_are_logged(string? version, string message)
    {
        RemoteConfigs.Choose(null, new Filled { Version = version });

        Assert.Contains(message, Assert.Single(TakeErrors()));
    }

    [Fact]
    public void The_first_resolution_holds_until_the_engine_is_reset()
    {
        // This must come before the registry is read: the registry then returns this very object,
        // and only App.Reset makes it resolve a new one.
        var first = RemoteConfigs.GetItemOrDefault(new UIConfig { Version = "9.0.0.0" });

        Assert.Same(first, new RemoteConfigsManager().UIConfig);
        App.Reset();
        Assert.NotSame(first, new RemoteConfigsManager().UIConfig);
    }

    /// <summary>
    /// L grows from [1] to [1,2], while R, marked Replace, and the array A end as [2]. In M the key
    /// 20 and the name Vuvarur, written back as 40, join the existing entry 10. N takes over Q and
    /// keeps its 5, and the unknown member is ignored.
    /// </summary>
    [Fact]
    public void A_remote_text_fills_in_place_except_arrays_and_marked_fields()
    {
        var read = ConfigJson.Read<Filled>("{'L':[2],'R':[2],'A':[2],'M':{'20':2,'Vuvarur':3},'N':{'Q':7},'unknown':1}")!;

        Assert.Equal(
            """{"L":[1,2],"R":[2],"A":[2],"M":{"10":1,"20":2,"40":3},"N":{"P":5,"Q":7.0}}""",
            ConfigJson.Write(read).Replace("\"JsonText\":null,\"Version\":null,", "")
        );
    }

    [Fact]
    public void A_curve_survives_the_text()
    {
        Curve curve = new(new Keyframe(0, 1, 2, 3, 0.4f, 0.5f, WeightedMode.Both), new Keyframe(1, 2))
        {
            PreWrap = WrapMode.Loop,
            PostWrap = WrapMode.PingPong,
        };

        var text = ConfigJson.Write(curve);
        var read = ConfigJson.Read<Curve>(text)!;

        Assert.StartsWith("""{"keys":[{"time":0.0,"value":1.0,"inTangent":2.0,"outTangent":3.0,"inWeight":0.4,""", text);
        Assert.Equal(curve.Keys, read.Keys);
        Assert.Equal((WrapMode.Loop, WrapMode.PingPong), (read.PreWrap, read.PostWrap));
        // A text without keys must give an empty list, not null.
        Assert.Empty(ConfigJson.Read<Curve>("{}")!.Keys);
    }

    [Fact]
    public void Every_configuration_of_the_registry_resolves_without_complaint()
    {
        // A configuration without a version is not listed.
        RemoteConfigs.GetItemOrDefault(new BallCoreConfig { Version = "" });
        // The registry takes over the item resolved above, so BallCore reaches it without a
        // version.
        RemoteConfigsManager registry = new();
        registry.Init();

        var versions = ConfigJson.Read<Dictionary<string, string>>(registry.GetConfigsVersions())!;
        Assert.Equal(registry.LevelsOrderConfig.Version, versions["LevelsOrder"]);
        Assert.DoesNotContain("BallCore", versions.Keys);
        Assert.Equal(28800, registry.IdleRewardConfig.MaxIdleSeconds);
        Assert.Equal("1/240", registry.IdleRewardConfig.IdleOtherRewards[0].Value[0].TypeWeights[1].Value.Value);
    }

    [Theory]
    [InlineData(0, 20)]
    [InlineData(5, 30)]
    [InlineData(15, 40)]
    [InlineData(60, 51)]
    public void Levels_grow_by_their_rows(int level, int size) => Assert.Equal(size, new LevelCoreConfig().GetTargetBallSize(level));

    /// <summary>
    /// A repeat of 0 matches the start level alone, -1 matches each level from there on, and 3
    /// matches every third one: 10, then 13.
    /// </summary>
    [Theory]
    [InlineData(0, new[] { 10 })]
    [InlineData(-1, new[] { 10, 11, 12, 13 })]
    [InlineData(3, new[] { 10, 13 })]
    public void A_level_type_recurs_by_its_rule(int repeat, int[] levels) =>
        Assert.Equal(levels, Enumerable.Range(1, 13).Where(new LevelTypeRule { StartFromLevel = 10, RepeatEachLevel = repeat }.Matches));

    [Fact]
    public void Missing_rows_are_no_failure()
    {
        Assert.False(ConfigJson.Read<LevelsOrderConfig>("{'R':null}")!.HasLevelType((int)LevelType.Dragon));
        Assert.Equal(0, new LevelMaxDamageMathConfig().GetMaxDamage(1, 50));
        Assert.Equal(23, ConfigJson.Read<LevelCoreConfig>("{'N':1,'O':[{'P':1,'Q':2}]}")!.GetTargetBallSize(2));
    }

    public sealed class Sourced : RemoteConfigs
    {
        [ShortKey("A")]
        public string Source = "";

        public override string MinVersion => "4.0.0.0";
        public override string BuiltInJsonText => "{'A':'built in'}";
    }

    /// <summary>
    /// The fields start filled, because only then does the result tell adding from replacing.
    /// </summary>
    public sealed class Filled : RemoteConfigs
    {
        [ShortKey("L")]
        public List<int> Growing = [1];

        [ShortKey("R"), Replace]
        public List<int> Replaced = [1];

        [ShortKey("A")]
        public int[] Fixed = [1];

        [ShortKey("M")]
        public SerializableDictionary<InventoryType, int> Map = new() { [InventoryType.Coin] = 1 };

        [ShortKey("N")]
        public LevelBallsCount Nested = new(5, 6);
    }
}
