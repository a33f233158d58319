/*
 * Checks which effect the game shows for which event, and how long it stays. Most tests start an
 * empty field, spawn the balls they need and trigger one cause by a signal, a kill or a direct
 * call to Fx. ShownBy clears the effects on screen before the cause, so what is found afterwards
 * belongs to it alone, and AssertShows builds on that to compare a single id. The later tests wait
 * between steps to follow floating numbers, the blinking glow and the release hint.
 */
using Tumbrix.Game.Tests.Balls;
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Floaters;
using Tumbrix.Gameplay.Fx.Hub;
using Tumbrix.Gameplay.Fx.Pools;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.PowerUps;
using Tumbrix.Gameplay.Weapons.Bullets;
using static Tumbrix.Gameplay.Fx.FxEnum;

namespace Tumbrix.Game.Tests.Fx;

public sealed class FxHubTests : FieldTest
{
    FxManager Fx => Game.Get<FxManager>();

    /// <summary>
    /// Inactive objects are searched too, because a glow in its dark phase is still spawned. Copies
    /// that rest in their pool are dropped by IsSpawned.
    /// </summary>
    static List<FxObject> Shown => [.. Scene.All<FxObject>(inactive: true).Where(effect => effect.IsSpawned)];

    /// <summary>Removes all effects, runs the action and returns the effects that it has caused.</summary>
    static List<FxObject> ShownBy(Action cause)
    {
        // Shown builds a new list, so despawning can't disturb the loop.
        Shown.ForEach(effect => effect.Despawn());
        cause();
        return Shown;
    }

    /// <summary>
    /// SingleOrDefault throws on a second effect and gives null for none, which becomes None. An id
    /// therefore means this effect and no other.
    /// </summary>
    static void AssertShows(FxEnum id, Action cause) => Assert.Equal(id, ShownBy(cause).SingleOrDefault()?.FxType ?? None);

    /// <summary>
    /// Sends only the signal and does not kill the ball, so no other result of a death mixes with
    /// the burst.
    /// </summary>
    void Burst(ABallController ball, DamageSource source = DamageSource.Projectile, bool wasBurning = false) =>
        Game.Signal<BallDestroyedSignal>().Dispatch(new(ball, source, wasBurning, false));

    void Hit(ABallController ball)
    {
        var hits = new BallHits(Fx.Pools, new(Fx.Pools));
        var place = ball.Transform.Position;
        // The object is made by hand, so its dependencies have to be injected before the hit is
        // reported.
        ProjectContext.Container.Inject(hits);
        hits.OnBulletHit(new BallBulletHitInfo(null!, place - Vector3.UnitY, ball.Model, place, ball.View));
    }

    [Fact]
    public void Each_kind_of_ball_bursts_lands_and_is_hit_in_its_own_way()
    {
        PlayEmpty();
        var glass = Spawn(type: BallType.Glass);
        var prize = Spawn(type: BallType.PowerUp, prize: PowerUpType.Coins);

        // Balls made inside the action are spawned after the clearing, so an effect of their
        // spawning would be counted too.
        AssertShows(TumbrixFxPrefab, () => Burst(Spawn(0)));
        // The size in the name is one above the level: 0 gives the plain prefab, 3 gives X4. That
        // the ball was burning changes nothing here, unlike with the extra blasts.
        AssertShows(TumbrixX4FxPrefab, () => Burst(Spawn(3), wasBurning: true));
        AssertShows(TumbrixPowerUpCoinFxPrefab, () => Burst(prize));
        AssertShows(TumbrixFxPrefab, () => Burst(Spawn(type: BallType.PowerUp, prize: PowerUpType.Freeze)));
        AssertShows(None, () => Burst(glass, DamageSource.Ground));
        AssertShows(BallGroundHitFxPrefab, () => Game.Signal<BallGroundHitSignal>().Dispatch(prize, default));
        AssertShows(None, () => Game.Signal<OnCriticalDamageSignal>().Dispatch(glass, DamageSource.Barrier, 5));
        AssertShows(FloaterCritFxPrefab, () => Game.Signal<OnCriticalDamageSignal>().Dispatch(glass, DamageSource.Projectile, 5));
        AssertShows(None, () => Hit(prize));
        AssertShows(BulletHitFxPrefab, () => Hit(glass));
        AssertShows(TumbrixGroundFxPrefab, () => Game.Signal<BallGroundHitSignal>().Dispatch(glass, default));

        // The same ball is turned into a boss. Its hit effect then depends on the level in the
        // record at the moment of the hit, and levels 5, 10 and 15 choose the variants 1, 3 and 2.
        prize.Model.BallType = BallType.BossRoll;
        foreach (var (level, id) in new[] { (5, BulletHitBoss1FxPrefab), (10, BulletHitBoss3FxPrefab), (15, BulletHitBoss2FxPrefab) })
        {
            Game.Record<LevelData>().Level = level;
            AssertShows(id, () => Hit(prize));
        }
    }

    [Fact]
    public void A_killed_ball_bursts_behind_the_others_in_the_colour_it_came_with_and_shows_the_damage()
    {
        PlayEmpty();
        var ball = Spawn(level: 1, value: 2500, x: 2);
        // Read before the kill, since the burst must have the colour that the ball wore while
        // alive.
        var color = ball.View.Color;

        var effects = ShownBy(() => Kill(ball));

        var burst = Assert.Single(effects.OfType<FxObjectBallExplosion>());
        Assert.Equal((TumbrixX2FxPrefab, 2, color), (burst.FxType, burst.Transform.Position.X, burst.Pieces.Color));
        Assert.Equal(2500L.ToSimpleK(), effects.Select(effect => effect.Object.Below<Text>()).OfType<Text>().Single().Value);
        Assert.All(burst.Object.All<Renderer>(), part => Assert.True(part.SortingLayer < SortingLayers.Ball));
    }

    [Fact]
    public void The_switches_choose_what_is_warmed_and_shown()
    {
        // Must be set before the game starts, as the choice of effects to warm up is made by then.
        Game.With<FxExtraConfig>(extra => extra.UseExtraBlastFx = extra.UseSplitChildrenFx = extra.UseBossesBlastFx = true);
        PlayEmpty();

        FxEnum[] asked =
        [
            TumbrixFxPrefab,
            TumbrixX1ExtraFxPrefab,
            TumbrixDragon,
            FxBallSplit,
            FxBallSplitMask,
            BulletHitExtraFxPrefab,
            FxMineExplosion1,
        ];
        // Of the seven ids asked about, only these three are warm. The plain blast and the plain
        // split stay cold while their extra versions are switched on.
        Assert.Equal([TumbrixX1ExtraFxPrefab, TumbrixDragon, FxBallSplitMask], asked.Where(Fx.Pools.IsWarmedUp));
        AssertShows(TumbrixX3ExtraFxPrefab, () => Burst(Spawn(2)));
        AssertShows(None, () => Burst(Spawn(2), wasBurning: true));
        AssertShows(BossRollExtraDeath, () => Fx.PlayBossDeathFx(BallType.BossRoll, default));
        // A type without a death effect of its own gets BossEightDeath.
        AssertShows(BossEightDeath, () => Fx.PlayBossDeathFx(BallType.Normal, default));
        Assert.Equal(2, ShownBy(() => Kill(Spawn(1))).Count(effect => effect.FxType == FxBallSplitMask));
    }

    [Fact]
    public void What_a_ball_wears_is_drawn_between_it_and_its_number_and_ends_with_it()
    {
        PlayEmpty();
        var ball = Spawn();
        var flames = (FxObjectWithSortingOrder)Fx.PopFlameDamage(ball.View)!;

        Assert.Equal(ball.View.FXParent.Scale, flames.Transform.Scale);
        // The lower order belongs to the body and the upper to the number. InRange includes its
        // limits, so one is added and taken off to keep the flames strictly between: for 10 and 20
        // they may use 11 to 19.
        var (body, number) = ball.View.MinMaxSortingOrders;
        Assert.All(flames.Renderers, flame => Assert.InRange(flame.Order, body + 1, number - 1));
        Kill(ball);
        Assert.False(flames.IsSpawned);
    }

    [Fact]
    public void A_collected_coin_shows_its_worth_for_a_moment()
    {
        PlayEmpty();
        // Created just above the cannon, so that it is collected without any steering.
        Game.Get<DropManager>().CreateCoinDrop(Game.Get<CannonManager>().GetMainCannon()!.Transform.Position + Vector3.UnitY / 2, 5);

        Driver.Until(() => Scene.All<FloaterFxComponent>().Any(floater => floater.Text.Value == "$5"), seconds: 3);
        Driver.Wait(1.5f);
        Assert.Empty(Scene.All<FloaterFxComponent>());
    }

    [Fact]
    public void Coins_that_are_swept_up_together_share_one_number()
    {
        PlayEmpty();
        var drops = Game.Get<DropManager>();
        var cannon = Game.Get<CannonManager>().GetMainCannon()!.Transform.Position + Vector3.UnitY / 2;

        // The coins of 5, 25 and 1 follow each other by 0.05 seconds and add up to 31. The 0.4
        // seconds after the third end the group, so 100 gets a number of its own.
        foreach (var (value, seconds) in new[] { (5, 0.05f), (25, 0.05f), (1, 0.4f), (100, 0.1f) })
        {
            drops.CreateCoinDrop(cannon, value);
            Driver.Wait(seconds);
        }

        // The order is that of text, which puts $100 before $31.
        Assert.Equal(["$100", "$31"], Scene.All<FloaterFxComponent>().Select(floater => floater.Text.Value).Order());
    }

    [Fact]
    public void The_glow_blinks_until_it_is_hidden_and_the_release_hint_is_never_left_behind()
    {
        Game.With<GameCoreConfig>(core => core.PermanentShooting = false);
        PlayEmpty();

        var glow = Assert.Single(ShownBy(() => Enumerable.Range(0, 2).ToList().ForEach(_ => Fx.ShowChargedFullScreenEffect())));
        // The checks fall at 1.9, 2.1, 6.9 and 7.2 seconds after the start, so the glow goes dark
        // at about 2 and comes back at about 7.
        foreach (var (seconds, isOn) in new[] { (1.9f, true), (0.2f, false), (4.8f, false), (0.3f, true) })
        {
            Driver.Wait(seconds);
            Assert.Equal(isOn, glow.Object.IsActive);
        }
        Fx.HideChargedFullScreenEffect();
        // Longer than the dark phase, so a blink that went on would have lit the glow again in
        // this time.
        Driver.Wait(7);
        Assert.False(glow.Object.IsActive);

        var root = new SceneObject("Root").Transform;
        Fx.ShowReleaseEffect(root);
        Fx.ShowReleaseEffect(root);
        Assert.Single(root.Children);
        Fx.HideReleaseEffect();
        // With ten uses on record the next request adds no hint. The short wait lets the hidden
        // one leave, and the root must then be empty.
        Game.Record<PlayerAbilitiesData>().TotalUsedCount = 10;
        Fx.ShowReleaseEffect(root);
        Driver.Wait(0.25f);
        Assert.Empty(root.Children);
    }

    [Fact]
    public void An_effect_that_comes_back_while_its_last_copy_still_leaves_is_whole_and_so_are_both_later()
    {
        PlayEmpty();
        Fx.ShowChargedFullScreenEffect();
        var size = Shown.Single(effect => effect.FxType == ChargedFullScreenFxPrefab).Transform.LocalScale;

        // Each pause is the time between hiding and showing again, from none at all to half a
        // second. The copy that leaves must neither remain beside the new one nor pass on a
        // shrunken size or a faded alpha.
        foreach (float pause in new[] { 0.1f, 0.1f, 0.5f, 0 })
        {
            Fx.HideChargedFullScreenEffect();
            Driver.Wait(pause);
            Fx.ShowChargedFullScreenEffect();
            Driver.Wait(0.5f);
            var glow = Assert.Single(Shown, effect => effect.FxType == ChargedFullScreenFxPrefab);
            Assert.Equal((size, 1), (glow.Transform.LocalScale, CanvasGroup.Over(glow.Object).Alpha));
        }
    }
}
