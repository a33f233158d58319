using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Fx.Pools;

/// <summary>The burst of a ball, whose pieces depend on what kind of ball it was.</summary>
sealed class FxObjectBallExplosion : FxObjectWithEmitters
{
    [Given]
    public Particles Pieces = null!;

    /// <summary>The particles that <see cref="SetAccent"/> colours.</summary>
    public Particles[] Accents = [];

    Look debris;

    /// <summary>The pieces of a prize ball, sized relative to the ball.</summary>
    static Look Stars => new(Sprite.Named("fx/star-inked"), (0.1f, 0.14f), (1, 2.2f), Emitter.Ring(0.2f), Gravity: 0.6f);

    protected override void OnCreate()
    {
        base.OnCreate();
        debris = new(Pieces.Sprite, Pieces.Size, Pieces.Velocity, Pieces.Emitter, Pieces.Gravity);
    }

    /// <summary>Must be called after the burst is tinted, because a prize ball's stars keep their own colour.</summary>
    public void SetBallData(BallType ballType, Vector3 localScale)
    {
        bool isPrize = ballType == BallType.PowerUp;
        (isPrize ? Stars : debris).GiveTo(Pieces);
        Pieces.Transform.LocalScale = isPrize ? localScale : Vector3.One;
        if (isPrize)
            Pieces.Color = Color.White;
    }

    public void SetAccent(Color color)
    {
        foreach (var particles in Accents)
            particles.Color = color;
    }

    readonly record struct Look(Sprite? Sprite, Spread Size, Spread Velocity, Emitter Emitter, float Gravity)
    {
        public void GiveTo(Particles pieces)
        {
            pieces.Sprite = Sprite;
            pieces.Size = Size;
            pieces.Velocity = Velocity;
            pieces.Emitter = Emitter;
            pieces.Gravity = Gravity;
        }
    }
}
