/*
 * Checks how damage is worked out, what it does to a ball and its level, and how projectiles,
 * fields and barriers touch balls. Most tests start an empty level and hit spawned balls through
 * Damage or Kill, while the contact tests put an object in the ball's way with Place and let the
 * physics find it. Frost and Saw are small implementations of the game's interfaces whose
 * behaviour a test can switch.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Modifiers;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Meta.Items;

namespace Tumbrix.Game.Tests.Balls;

public sealed class DamageTests : FieldTest
{
    /// <summary>
    /// An extra of 0.5 turns 10 into 15, and a critical hit counts five times. The factors do not
    /// all multiply: extra 1, critical and weakness 2 make 100 out of 10, not 200. A weakness below
    /// 1 does not reduce damage, negative damage counts as 0, and the largest long takes just the
    /// 1000 the ball has, without overflowing.
    /// </summary>
    [Theory]
    [InlineData(10, 0, false, 1, 10)]
    [InlineData(10, 0.5f, false, 1, 15)]
    [InlineData(1, 0, true, 1, 5)]
    [InlineData(10, 1, true, 2, 100)]
    [InlineData(10, 0, false, 0.5f, 10)]
    [InlineData(-10, 0, false, 1, 0)]
    [InlineData(long.MaxValue, 1, true, 2, 1000)]
    public void Bonuses_multiply_damage_and_never_heal(long damage, float extra, bool isCritical, float weakness, long taken)
    {
        PlayEmpty();
        Game.Get<ExtraDamageManager>().AddExtraDamageMultiplier("perk", extra);
        // A second bonus under the same key must change nothing, so the first value stays.
        Game.Get<ExtraDamageManager>().AddExtraDamageMultiplier("perk", 7);
        // A chance above 100 makes the critical hit certain, which keeps the result free of luck.
        Game.Get<CriticalDamageManager>().AddCriticalDamageChance("perk", isCritical ? 101 : 0);
        var ball = Spawn(value: 1000);
        var model = ball.Model;
        model.DamageMultipliers[1] = weakness;
        Damage(ball, damage);
        // The score grows by what the ball really lost, not by the size of the hit.
        Assert.Equal((1000 - taken, taken), (model.Value, Game.Get<ScoreManager>().PlayScore));
    }

    /// <summary>
    /// Bonuses of one type add to a base of 1: 1 + 0.25 + 0.5 = 1.75. Removing "a" from Flame must
    /// leave the "a" of Frost alone, and a type without bonuses stays at 1.
    /// </summary>
    [Fact]
    public void Bonuses_by_type_add_up_and_leave_with_their_key()
    {
        var extra = new ExtraDamageManager();
        extra.AddExtraDamageMultiplierForType(ProjectileType.Flame, "a", 0.25f);
        extra.AddExtraDamageMultiplierForType(ProjectileType.Flame, "b", 0.5f);
        extra.AddExtraDamageMultiplierForType(ProjectileType.Frost, "a", 1);
        Assert.Equal(1.75f, extra.GetMultiplierForType(ProjectileType.Flame));
        extra.RemoveExtraDamageMultiplierForType(ProjectileType.Flame, "a");
        Assert.Equal(
            [1.5f, 2, 1],
            new[] { ProjectileType.Flame, ProjectileType.Frost, ProjectileType.FrostBlades }.Select(extra.GetMultiplierForType)
        );
    }

    /// <summary>
    /// The hit after 2.9 seconds comes too early and takes 10. The next one on the same ball is due
    /// and takes the remaining 990. That uses up the kill, so the second ball loses only 10 and
    /// also ends at 990.
    /// </summary>
    [Fact]
    public void An_instant_kill_falls_due_and_takes_one_ball()
    {
        PlayEmpty();
        Game.Get<InstantKillManager>().AddInstantKillTimePercentReduce("perk", 0.9f);
        List<long> kills = [];
        Game.Signal<OnBallInstantlyKilledSignal>().AddListener((_, _, damage) => kills.Add(damage));
        var (first, second) = (Spawn(value: 1000), Spawn(value: 1000));
        Driver.Wait(2.9f);
        Damage(first, 10);
        Driver.Wait(1.2f);
        Damage(first, 10);
        Damage(second, 10);
        Assert.Equal([990], kills);
        Assert.Equal(990, Balls.Single().Model.Value);
    }

    [Fact]
    public void Overkill_ends_a_boss_level_and_clears_its_balls()
    {
        Play(type: LevelType.BossEight);
        // Keeps the level from sending its own boss, so the one spawned below is the boss that
        // counts.
        Spawner.CancelBossSpawn();
        Kill(Spawn());
        Assert.Equal(GameState.Playing, Game.State);

        Spawn();
        // Held before the hit, because the boss's death moves Levels on to level 2.
        var level = Levels.Model!;
        // 3L << 31 is about 6.4 billion, more than an int can hold. Cut down to 32 bits it would
        // turn negative, and the boss would not die.
        Damage(Spawn(type: BallType.BossEight), 3L << 31);
        Assert.Equal((0, 2), (level.CurrentBossHealth, Levels.LevelNumber));
        Assert.Empty(Balls);
    }

    [Fact]
    public void A_blocker_keeps_a_destroyed_ball_on_the_field_until_it_is_done()
    {
        PlayEmpty();
        var ball = Spawn(level: 1);
        var frost = new Frost();
        ball.View.AttachedSpawnObjects.AddSpawnObject(frost);
        List<bool> hadFrost = [];
        Game.Signal<BallDestroyedSignal>().AddListener(info => hadFrost.Add(info.HadFrostEffect));
        // The ball is blasted but has to wait for the frost. Until then further damage does
        // nothing, it hangs at its height of 6, and the destroyed signal is held back.
        Kill(ball);
        Damage(ball, 5);
        Driver.Wait(1);
        Assert.Equal((BallState.Blasted, 6), (Balls.Single().Model.State, ball.Transform.Position.Y));

        frost.CanDestroyBall = true;
        Driver.Step(2);
        // The signal must be filled in before the attached objects are released, or it would miss
        // the frost. The level 1 ball then leaves two smaller ones.
        Assert.Equal([true], hadFrost);
        Assert.Equal(2, Balls.Count);
        Assert.False(ball.View.AttachedSpawnObjects.HasAttachedSpawnObjects);
    }

    /// <summary>
    /// Saw's damage of 1.9 takes 1 from the ball, as the fraction is dropped. With stay damage it
    /// hits again and again during the 0.1 seconds.
    /// </summary>
    [Theory]
    [InlineData(false, 1, 1)]
    [InlineData(true, 4, 7)]
    public void A_projectile_hurts_once_or_for_as_long_as_it_touches(bool stays, int least, int most)
    {
        PlayEmpty();
        var ball = Spawn();
        Place(Layers.Projectile, y: 6).Add<Saw>(saw => saw.ApplyStayDamage = stays);
        Driver.Wait(0.1f);
        Assert.InRange(100 - ball.Model.Value, least, most);
    }

    [Fact]
    public void A_field_carries_a_ball_along_until_it_goes_out()
    {
        PlayEmpty();
        var ball = Spawn();
        var field = Place(Layers.PhysicsModifier, y: 6).Add<Saw>().Object;
        // Gives the physics time to notice the contact before the field moves.
        Driver.Step(3);
        field.Transform.Position += new Vector3(0.3f, 0, 0);
        Driver.Wait(1);
        Assert.Equal(0.3f, ball.Transform.Position.X, 0.01f);
        Assert.Equal(6, ball.Transform.Position.Y, 0.05f);
        field.IsActive = false;
        Driver.Wait(0.6f);
        Assert.True(ball.Transform.Position.Y < 5);
    }

    /// <summary>
    /// The ball falls from 6, so a first upward turn above 3 means that the barrier threw it back.
    /// </summary>
    [Theory]
    [InlineData(3.5f, true)]
    [InlineData(2, false)]
    public void A_ball_bounces_off_the_top_of_the_barrier_only(float height, bool bounces)
    {
        PlayEmpty();
        var ball = Spawn();
        Place(Layers.Barrier, height);
        Driver.Until(() => ball.GetVelocity().Y > 0, 2);
        Assert.Equal(bounces, ball.Transform.Position.Y > 3);
    }

    /// <summary>
    /// Makes an object with a collider at x = 0, where balls spawn by default. Callers add a Saw to
    /// it when it should act as a projectile or field.
    /// </summary>
    static SceneObject Place(int layer, float y)
    {
        var thing = new SceneObject("Thing") { Layer = layer };
        thing.Transform.Position = new(0, y, 0);
        thing.Add<CircleCollider>();
        return thing;
    }

    /// <summary>
    /// Blocks the destruction of its ball until a test sets CanDestroyBall, which starts as false.
    /// </summary>
    sealed class Frost : ISpawnObject, IBallDestroyBlocker
    {
        public event Action<ISpawnObject>? OnDestroyed;

        public bool CanDestroyBall { get; set; }
        public SpawnObjectType SpawnObjectType => SpawnObjectType.Frost;

        public void Init(int subTypeId, AItemConfig? itemConfig) { }

        public void Dispose() => OnDestroyed?.Invoke(this);
    }

    /// <summary>
    /// Hits any ball without pushing or blocking it, so changes in a test come from damage or from
    /// the layer it is on. It needs a collider on the same object.
    /// </summary>
    sealed class Saw : Component, IObjectSpeedVelocityProjectile
    {
        public event Action<IProjectile, long>? OnGetDamage;

        public bool ApplyStayDamage { get; set; }
        public CollidableEntities CollidableEntities => CollidableEntities.Ball;
        public Collider Collider2D => Object.Get<Collider>()!;
        public bool IsObstacle => false;
        public float PushForce => 0;
        public float Damage => 1.9f;
        public float Speed => 0.5f;
        public Vector2 VelocityRatio => default;

        public bool CanDamage(ABallController ball) => true;

        public bool ShouldShowCriticalDamage(ABallController ball) => false;

        public void OnDamage(long amount) => OnGetDamage?.Invoke(this, amount);
    }
}
