/*
 * Checks what fire, frost, lightning and spikes do to balls and what they leave behind. The
 * constructor opens an empty level, where each test places its own balls with Dummy. Fire and
 * frost are put straight onto a ball by Ignite and Freeze, while lightning is fired as a missile.
 * OnField lists the effects still alive, so an empty list shows that an effect has cleaned up
 * after itself.
 */
using Tumbrix.Game.Tests.Perks;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;
using Tumbrix.Gameplay.Elements;
using Tumbrix.Gameplay.Missiles;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.Perks.Spikes;

namespace Tumbrix.Game.Tests.Elements;

/// <summary>Tests fire, frost, lightning and spikes.</summary>
public sealed class ElementTests : PerkTest
{
    const int Flame = 101;
    const int Frost = 103;

    public ElementTests()
    {
        StartAt();
        Take(PerkType.ChainLightningMissile);
        PlayEmptyLevel();
    }

    [Fact]
    public void Fire_hurts_only_its_own_ball_and_a_second_hit_starts_it_anew()
    {
        var ball = Dummy();
        var neighbour = Dummy();
        // Half a second short of the lifetime. Two such waits outlast a single fire, so a flame
        // still burning after them proves that the second hit started the time anew. One more
        // second then passes its end.
        float almostOut = Game.Get<RemoteConfigsManager>().FlameConfigs.Configs[0].Lifetime - 0.5f;

        Ignite(ball);
        Driver.Wait(almostOut);
        Ignite(ball);
        Driver.Wait(almostOut);
        Assert.IsType<FlameController>(Assert.Single(OnField));
        Driver.Wait(1);

        Assert.Empty(OnField);
        Assert.True(ball.Model.Wear > 0);
        Assert.Equal(0, neighbour.Model.Wear);
    }

    [Fact]
    public void Fire_is_silent_while_the_level_stands_still()
    {
        Ignite(Dummy());
        // The same voice is kept through the pause, so the test sees it held and resumed, not
        // replaced by a new one.
        var crackle = Sound.Voices.Single(voice => voice.Clip == "Burning");

        Enter(GameState.Paused);
        Assert.True(crackle.IsPaused);
        Enter(GameState.Playing);
        Assert.False(crackle.IsPaused);
    }

    [Fact]
    public void Clearing_the_field_puts_out_fire_and_frost_for_good()
    {
        Ignite(Dummy());
        Freeze(Dummy(x: 3));
        Driver.Wait(0.5f);

        Spawner.ClearBalls();
        var next = Dummy();
        // Four seconds give any fire or frost left from the cleared balls time to hurt the new
        // ball, which must stay without wear.
        Driver.Wait(4);

        Assert.Empty(OnField);
        Assert.Empty(Game.Get<FrostManager>().FrostControllers);
        Assert.DoesNotContain(Sound.Voices, voice => voice.Clip.Contains("Burning", StringComparison.Ordinal));
        Assert.Equal(0, next.Model.Wear);
    }

    [Fact]
    public void A_ball_destroyed_in_the_ice_bursts_after_its_blades_have_flown_and_is_whole_in_its_next_life()
    {
        var ball = Dummy(level: 0);
        Freeze(ball);
        Driver.Wait(0.3f);

        Kill(ball);
        Driver.Step(3);
        // The ball is already killed but stays listed for a few steps, because the ice delays its
        // burst. Only 0.3 seconds later is it gone, with its four blades in flight.
        Assert.Contains(ball, Balls);
        Driver.Wait(0.3f);

        Assert.Empty(Balls);
        Assert.Equal(4, Scene.All<FrostBladesProjectile>().Count());
        // The pool returns the same ball, so a renderer switched off during the burst would still
        // be off here.
        Assert.Same(ball, Dummy(x: 4, y: 12, level: 0));
        Assert.All(((BallView)ball.View).MainSprite.Object.All<Renderer>(), part => Assert.True(part.IsEnabled));
    }

    [Fact]
    public void A_second_frost_takes_over_the_blades_of_the_first()
    {
        var ball = Dummy();

        Freeze(ball);
        Driver.Wait(1);
        Freeze(ball);
        Assert.Equal(2, OnField.Count);
        // The wait is long enough for everything to end. Blades that the second frost had not
        // taken over would still be on the field.
        Driver.Wait(9);

        Assert.Empty(OnField);
    }

    [Fact]
    public void A_frost_without_blades_deals_their_damage_to_its_own_ball_once()
    {
        var configs = Game.Get<RemoteConfigsManager>();
        // The frost's own damage is set to 0, so the loss comes from the blades' formula alone.
        // Its 7.9 is cut to 7, which leaves 93 of 100; a second payment would leave less.
        configs.FrostConfigs.Configs[0].DamageFormula = "0";
        configs.FrostBladesConfigs.Configs[0] = new() { BladesCount = 0, DamageFormula = "7.9" };
        var ball = Dummy(value: 100);

        Freeze(ball);
        Driver.Wait(3);

        Assert.Equal(93, ball.Model.Value);
        Assert.Empty(OnField);
    }

    [Fact]
    public void Lightning_jumps_to_the_nearest_ball_it_has_not_struck_while_it_has_strikes_left()
    {
        Game.Get<RemoteConfigsManager>().ChainLightningConfigs.Configs[0].HitConfigs =
        [
            .. ((string[])["1", "20", "300"]).Select(damage => new ChainLightningHitConfig
            {
                DamageFormula = damage,
                RadiusForNextTarget = 5,
                Speed = 20,
            }),
        ];
        Game.Get<ChainLightningMissileManager>().AddHitDamage(priority: 9, "0");
        BallController[] row = [Dummy(y: 4, level: 0), Dummy(x: 2, y: 6), Dummy(x: 2, y: 9), Dummy(x: -2, y: 11)];

        Game.Get<MissileProjectileManager>().FireMissile(MissileType.ChainLightning);
        Driver.Wait(2);

        // The last ball is about 4.5 from the third, inside the radius of 5. It is spared only
        // because the three strikes are used up.
        Assert.Equal([1, 20, 300, 0], row.Select(ball => ball.Model.OriginalValue - ball.Model.Value));
        Assert.Empty(OnField);
    }

    [Fact]
    public void Spikes_keep_their_places_as_they_grow()
    {
        Take(PerkType.SpikedFloor, PerkRarity.Uncommon);
        int[] first = Game.Record<SpikedFloorData>().ChunksIndexes;

        Take(PerkType.SpikedFloor, PerkRarity.Common);

        // The uncommon perk gives two chunks and the common one adds a third. The first two
        // indexes must stay as they were, so spikes already placed do not move.
        Assert.Equal(first, Game.Record<SpikedFloorData>().ChunksIndexes[..2]);
        Assert.Equal(3, Scene.All<SpikedFloorChunk>().Count());
    }

    void Ignite(ABallController ball) => Game.Get<FlameMissileManager>().SpawnFlameProjectile(Flame, ball);

    void Freeze(ABallController ball) => Game.Get<FrostMissileManager>().SpawnFrostProjectile(Frost, ball);
}
