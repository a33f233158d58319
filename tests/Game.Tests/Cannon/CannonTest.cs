using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Cannon.Health;
using Tumbrix.Gameplay.PowerUps;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Game.Tests.Cannon;

/// <summary>Runs a test in the real game. In a level that <see cref="Play"/> starts, only the test decides what hits the cannon.</summary>
public abstract class CannonTest : GameTest
{
    Truce truce = null!;

    protected CannonManager Cannons => Game.Get<CannonManager>();
    protected CannonController Main => Cannons.GetMainCannon()!;
    protected bool IsGhost => Game.Get<CannonGhostManager>().IsGhost;

    /// <summary>Starts a level, and waits until the cannon may fire.</summary>
    protected void Play(bool slowMotion = false)
    {
        Game.With<GameCoreConfig>(core => core.UseSlowMo = core.UseSlowMoAtLevelStart = slowMotion).Start().Play();
        truce = new SceneObject("Truce").Add<Truce>(each => each.Cannon = Main.Object.Get<Collider>()!);
        Driver.Wait(0.6f);
    }

    protected static Vector2 Finger(float worldX) => new((worldX / 9 + 0.5f) * Screen.Width, 900);

    protected void Hit(float damage = 1, CannonController? cannon = null)
    {
        var hazard = new SceneObject("Hazard") { Layer = Layers.Ball };
        hazard.Transform.Position = (cannon ?? Main).Transform.Position + new Vector3(0, 0.5f, 0);
        hazard.Add<CircleCollider>(circle => circle.Radius = 0.05f);
        hazard.Add<Hazard>(each => each.Damage = damage);
        Driver.Step(3);
        hazard.Destroy();
    }

    /// <summary>Drops a real ball. Only the last ball that was dropped this way can hit the cannon.</summary>
    protected ABallController DropBall(float x, long value = 5, int size = 0)
    {
        var ball = Game.Get<BallSpawnManager>()
            .SpawnBallAtPosition(BallType.Normal, size, value, new(x, 2.2f, 0), PowerUpType.None, false, null)!;
        ball.SetInitialVelocity(Vector2.Zero);
        truce.Exempt = ball;
        return ball;
    }

    /// <summary>Adds a picture to the cannon. The picture takes the cannon's colour.</summary>
    protected Image Paintwork()
    {
        var image = Main.View.Object.Child("Paintwork").Add<Image>();
        Main.View.AddSpriteRenderers([image]);
        return image;
    }

    sealed class Truce : Component
    {
        public Collider Cannon = null!;
        public ABallController? Exempt;

        protected override void OnLateUpdate()
        {
            foreach (var ball in Scene.All<ABallController>())
            foreach (var collider in ball.Object.All<Collider>())
                Physics.Ignore(collider, Cannon, ball != Exempt);
        }
    }

    sealed class Hazard : Component, IProjectile
    {
        public event Action<IProjectile, long>? OnGetDamage;

        public float Damage { get; set; }
        public CollidableEntities CollidableEntities => CollidableEntities.Cannon;
        public Collider Collider2D => Object.Get<Collider>()!;
        public bool IsObstacle => false;
        public float PushForce => 0;
        public bool ApplyStayDamage => false;

        public bool CanDamage(ABallController ball) => false;

        public bool ShouldShowCriticalDamage(ABallController ball) => false;

        public void OnDamage(long amount) => OnGetDamage?.Invoke(this, amount);
    }
}
