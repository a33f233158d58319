/*
 * Checks small helpers in isolation: random picks, multipliers, conversions between ids, names and
 * enums, text formats, screen boxes and delayed calls. Each test builds its own input. Only the
 * last two need scene objects and move the engine on with Step.
 */
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Quests;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Utils;

public sealed class HelperTests : EngineTest
{
    /// <summary>
    /// int.MinValue is the edge case, since its absolute value does not fit in an int.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(-42)]
    [InlineData(int.MinValue)]
    public void The_seeded_generator_is_knuths(int seed)
    {
        // .NET uses the same generator when it is given a seed.
        var own = new QVSeededRandom(seed);
        var reference = new Random(seed);

        for (var i = 0; i < 200; i++)
            Assert.Equal(reference.Next() % 1000, own.Int(1000));
    }

    [Fact]
    public void A_bag_gives_every_copy_once_a_cycle()
    {
        ShuffleBag<char> bag = new()
        {
            { 'a', 1 },
            { 'b', 3 },
            { 'c', 1 },
        };

        // The counts 1 + 3 + 1 make a cycle of 5, so 50 draws give 10 full cycles. Five letters
        // with three alike have 20 orders, so ten equal cycles by chance are next to impossible.
        var cycles = Enumerable.Range(0, 50).Select(_ => bag.Next()).Chunk(5).Select(cycle => new string(cycle)).ToList();

        Assert.All(cycles, cycle => Assert.Equal("abbbc", string.Concat(cycle.Order())));
        Assert.True(cycles.Distinct().Count() > 1);
        Assert.Equal(0, new ShuffleBag<int>().Pop());
    }

    /// <summary>
    /// The roll is scaled by the sum of the weights not ignored. For 0, 1, 3, 0 a roll of 0.25
    /// gives 1, which already belongs to index 2, and a roll of 1 stays on the last positive
    /// weight. Ignoring the 8 leaves a sum of 2, so 0.6 gives 1.2 and index 1. With no weight left
    /// the result is -1.
    /// </summary>
    [Theory]
    [InlineData(new float[] { 0, 1, 3, 0 }, -1, 0, 1)]
    [InlineData(new float[] { 0, 1, 3, 0 }, -1, 0.25f, 2)]
    [InlineData(new float[] { 0, 1, 3, 0 }, -1, 1, 2)]
    [InlineData(new float[] { 1, 1, 8 }, 2, 0.6f, 1)]
    [InlineData(new float[] { 1, 1, 8 }, 2, 1, 1)]
    [InlineData(new float[] { 0, 5 }, 1, 0.5f, -1)]
    public void A_weighted_pick_never_misses_while_a_weight_is_left(float[] weights, int ignored, float roll, int index) =>
        Assert.Equal(index, RandomExtra.Pick(weights, [ignored], roll));

    /// <summary>
    /// A zero has no finite logarithm, so it is drawn again. Then sqrt(-2 * ln(e^-2)) = 2 and
    /// sin(2π * 0.25) = 1, which gives 10 + 2 * 2 = 14.
    /// </summary>
    [Fact]
    public void The_bell_curve_draws_again_after_a_zero() =>
        Assert.Equal(14, RandomExtra.Gaussian(10, 2, new Queue<float>([0, MathF.Exp(-2), 0.25f]).Dequeue), 4);

    /// <summary>
    /// Level 10 lies in both steps, and the first one wins. Level 50 lies beyond both and gets the
    /// last.
    /// </summary>
    [Theory]
    [InlineData(10, "x")]
    [InlineData(12, "y")]
    [InlineData(50, "y")]
    public void A_level_takes_the_first_step_that_holds_it_or_the_last(int level, string value) =>
        Assert.Equal(
            value,
            ConfigJson.Read<LevelDependentField<string>>("{'A':[{'A':1,'B':10,'C':'x'},{'A':10,'B':20,'C':'y'}]}")!.GetValue(level)
        );

    [Fact]
    public void A_nested_combiner_follows_its_parent()
    {
        MultiplyCombiner parent = new();
        NestedMultiplyCombiner child = new(parent);
        child.AddOrUpdateMultiplier("perk", 2);
        parent.AddOrUpdateMultiplier("boost", 3);
        parent.AddOrUpdateMultiplier("boost", 6);
        // The second "boost" replaces the first, so the result is 2 * 6 and not 2 * 3 * 6. The
        // child reflects changes made to the parent after it was created.
        Assert.Equal(12, child.GetMultiplier());

        parent.RemoveMultiplier("boost");
        Assert.Equal(2, child.GetMultiplier());
    }

    [Fact]
    public void Shards_and_upgrades_lead_to_their_item_and_back()
    {
        foreach (var shard in Enum.GetValues<InventoryType>().Where(type => type.IsCommonShard()))
        {
            var (type, id) = shard.ItemFromShardType();
            Assert.Equal(shard, type.ShardTypeFromItem(id));
            // The names have to match as well: a shard is called "Shard" plus the name of its
            // upgrade without "Power".
            Assert.Equal($"{shard}Power", $"Shard{type.GetUpgradeType(id)}");
            Assert.Equal((type, id), type.GetUpgradeType(id).ItemFromUpgradeType());
        }
        Assert.Equal(UpgradeType.UltimateLaserPower, new LaserBeamItem().GetUpgradeType());
        Assert.Throws<ArgumentOutOfRangeException>(() => ItemType.Weapon.GetUpgradeType(5));
        Assert.Throws<ArgumentOutOfRangeException>(() => InventoryType.ShardSpectral.ItemFromShardType());
    }

    /// <summary>
    /// With these four colours, red is 4 * value / redAfter, capped at 4: 10 of 80 gives 0.5. A
    /// redAfter of 0 gives the end colour instead of a division by zero.
    /// </summary>
    [Theory]
    [InlineData(0, 80, 0)]
    [InlineData(10, 80, 0.5f)]
    [InlineData(70, 80, 3.5f)]
    [InlineData(500, 80, 4)]
    [InlineData(1, 0, 4)]
    public void A_ball_climbs_the_colour_scale_with_its_number(long value, float redAfter, float red)
    {
        PrefabReferences scale = new()
        {
            BallColorStep1 = new(4, 0, 0),
            BallColorStep2 = new(3, 0, 0),
            BallColorStep3 = new(2, 0, 0),
            BallColorStep4 = new(1, 0, 0),
        };

        Assert.Equal(red, scale.GetBallColor(new(BallType.Normal, 0, BallState.Normal, 0, value, true, null), redAfter).R);
    }

    [Fact]
    public void Keys_are_spelt_from_ids_and_names()
    {
        // The tiers are indexed from 0 but spelt from 1, so index 4 is TIER_5.
        Assert.Equal("ABILITIES_TAB_SHOCKWAVE_TIER_5", LocalizationKeys.ABILITY_TIERS[AbilityType.ShockWave][4]);
        Assert.Equal("DRONE_2001_NAME", LocalizationKeys.DRONE_NAMES[2001]);
        Assert.Equal("ULTIMATE_BFG_VALUE", LocalizationKeys.ULTIMATE_VALUES[1001]);
        Assert.Equal("QUEST_CLAIM_IDLE_REWARD", LocalizationKeys.QUEST_DESCRIPTIONS[QuestObjectiveType.ClaimIdleReward]);
        Assert.Equal(12, LocalizationKeys.INVENTORY_TYPE_NAMES.Count);
        Assert.Equal(("purchase_complete", "Turret"), ("PurchaseComplete".ToSnakeCase(), "tURRET".CapitalizeName()));
    }

    [Fact]
    public void Unix_times_go_by_the_calendar_value_and_the_millisecond()
    {
        // The Local kind is ignored: the clock reading counts as it stands, so the result does not
        // depend on the machine's time zone. In the other direction, 1250.6 milliseconds round to
        // 1251.
        Assert.Equal(1.5, new DateTime(1970, 1, 1, 0, 0, 1, 500, DateTimeKind.Local).ToUnixTimestamp());
        Assert.Equal(DateTime.UnixEpoch.AddMilliseconds(1251), 1.2506.ToUtcDateTime());
    }

    /// <summary>
    /// The second unit is the one directly below the first and is dropped when it is zero: 2 days
    /// and 30 minutes read "2d", not "2d 30m".
    /// </summary>
    [Theory]
    [InlineData(2, 5, 9, 0, "2d 5h")]
    [InlineData(2, 0, 30, 0, "2d")]
    [InlineData(0, 1, 5, 40, "1h 5m")]
    [InlineData(0, 0, 4, 10, "4m 10s")]
    [InlineData(0, 0, 0, 0, "0s")]
    [InlineData(0, 0, 0, -5, "-5s")]
    public void A_duration_shows_its_two_largest_units(int days, int hours, int minutes, int seconds, string text) =>
        Assert.Equal(text, new TimeSpan(days, hours, minutes, seconds).ToPrettyTimeFormat());

    [Fact]
    public void A_box_over_the_edge_is_cut_to_the_screen()
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        var box = new SceneObject("Box", new SceneObject("Canvas").Add<Canvas>().Transform).Box.HangAt(Vector2.Zero);
        box.Pivot = Vector2.Zero;
        box.Size = new(240, 240);
        box.Position = new(-120, 120);
        Step();
        var corners = new Vector3[4];

        box.GetSafeAreaWorldCorners(corners);

        // The box starts 120 to the left of the edge, so half of its width of 240 is outside and
        // only the two right corners are visible. The full box is 2 world units wide, and the cut
        // leaves a diagonal of 1 by 2.
        Assert.Equal(2, box.CountCornersVisibleFrom(camera));
        Assert.Equal(2, box.GetWorldSize().X, 3);
        Assert.Equal(0, Vector3.Distance(corners[2] - corners[0], new(1, 2, 0)), 3);
    }

    [Fact]
    public void A_delayed_call_waits_unless_the_delay_is_next_to_nothing()
    {
        var host = new SceneObject("Host").Add<Camera>();
        var calls = "";

        host.DelayedCall(() => calls += "late ", 0.1f);
        // A delay this short returns null, as there is no pending call to hand back. It runs
        // before the call that was scheduled earlier.
        Assert.Null(host.DelayedCall(() => calls += "now ", 0.0005f));
        Step(3);
        Assert.Equal("now ", calls);
        Step(5);
        Assert.Equal("now late ", calls);
    }
}
