/*
 * Checks the effect designs as data and as running objects. One test spawns every designed effect
 * and steps the engine to see it appear and then end or last. The others feed small JSON texts to
 * FxDesigns, or ask TextMotion for the order and pose of letters at given times.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Designs;
using Tumbrix.Gameplay.Fx.Floaters;
using Tumbrix.Gameplay.Fx.Pools;

namespace Tumbrix.Game.Tests.Fx;

public sealed class FxDesignTests : EngineTest
{
    public FxDesignTests() => Assets.Include(typeof(FxManager).Assembly);

    [Fact]
    public void Every_id_has_an_effect_that_shows_and_then_ends_or_lasts_as_designed()
    {
        // AbilityChargeFly has no design, because the gauge draws the flying spark itself.
        Assert.Equal(Enum.GetValues<FxEnum>().Except([FxEnum.None, FxEnum.AbilityChargeFly]), FxDesigns.All.Keys.Order());
        var pools = new FxPoolService(FxTemplates.Pooled());
        var plainPools = new PlainFxPools(FxTemplates.Plain());
        // The plain pools are asked first, and an id they don't have must then come from the
        // pooled ones.
        var shown = FxDesigns.All.Keys.ToDictionary(id => id, id => plainPools.Pop(id, default) ?? pools.Pop(id, default)!.Object);

        Step(8);
        // A particle system that holds no particles doesn't count as showing, so each effect needs
        // at least one other renderer or a filled system after 8 steps.
        Assert.All(shown, each =>
            Assert.True(each.Value.All<Renderer>().Exists(part => part is not Particles { Count: 0 }), $"{each.Key}")
        );

        Step(150);
        Assert.All(shown, each => Assert.True(each.Value.IsActive == FxDesigns.All[each.Key].Lasts, $"{each.Key}"));
    }

    [Fact]
    public void An_effect_inherits_and_adds_to_layers_and_a_faulty_one_is_left_out()
    {
        const string Presets =
            "{ 'Layers': { 'sparks': { 'Burst': 5, 'Size': [1, 2] } }, 'Presets': { 'hit': { 'Pool': 3, 'Layers': ['sparks'] } } }";
        const string Effects = """
            { 'Effects': {
                'BlockBlast': { 'Like': 'hit', 'More': [{ 'Like': 'sparks', 'Size': 4 }] },
                'DangerFx': { 'Like': 'hit' },
                'FlameHit': { 'Layers': ['spakrs'] },
                'FloorDamage': { 'Scael': 2 } } }
            """;

        // The effects come before the presets they refer to, so names must be resolved across all
        // texts and not in reading order.
        var designs = new FxDesigns([("A.json", Effects), ("B.json", Presets)]).Effects;

        // The first layer is inherited through hit. The added one keeps the burst of 5 from sparks
        // and replaces the size, where the single number 4 becomes a spread from 4 to 4.
        Assert.Equal([(5, new(1, 2)), (5, new Spread(4, 4))], designs[FxEnum.BlockBlast].Layers.Select(layer => (layer.Burst, layer.Size)));
        Assert.Equal((2, 3, 1), (designs.Count, designs[FxEnum.DangerFx].Pool, designs[FxEnum.DangerFx].Layers.Length));
        Assert.Collection(TakeErrors(), error => Assert.Contains("spakrs", error), error => Assert.Contains("Scael", error));
    }

    /// <summary>
    /// With five letters the middle one starts, followed by its right neighbour, its left one, the
    /// last and the first. With four, the second letter counts as the middle.
    /// </summary>
    [Theory]
    [InlineData(TextMotion.Order.CenterOut, new[] { 4, 2, 0, 1, 3 })]
    [InlineData(TextMotion.Order.CenterOut, new[] { 2, 0, 1, 3 })]
    [InlineData(TextMotion.Order.RightToLeft, new[] { 2, 1, 0 })]
    public void Letters_start_in_their_order(TextMotion.Order order, int[] ranks) =>
        Assert.Equal(ranks, ranks.Select((_, letter) => new TextMotion { GrowOrder = order }.RankOf(letter, ranks.Length)));

    /// <summary>
    /// The first letter appears at 0.3, when rank 3 is still hidden with no height. At 0.354 that
    /// one is visible and overshoots to 1.25. By 0.75 the text has half faded, and by 0.85 it is
    /// gone.
    /// </summary>
    [Theory]
    [InlineData(0.29f, 0, 0f, 1f)]
    [InlineData(0.3f, 0, 1f, 1f)]
    [InlineData(0.3f, 3, 0f, 0f)]
    [InlineData(0.354f, 3, 1f, 1.25f)]
    [InlineData(0.6f, 9, 1f, 1f)]
    [InlineData(0.75f, 0, 0.5f, 1f)]
    [InlineData(0.85f, 0, 0f, 1f)]
    public void A_text_waits_grows_letter_by_letter_and_fades(float time, int rank, float alpha, float height)
    {
        var pose = new TextMotion().PoseAt(time, rank, visibleLetters: 4);

        Assert.Equal(alpha, pose.Tint.A, 2);
        Assert.Equal(height, pose.Scale.Y, 2);
    }
}
