namespace Tumbrix.Gameplay.Drops.Kinds;

/// <summary>Turns a drop's picture around its vertical axis: fast in the air, slowly on the ground.</summary>
sealed class DropSpin : Component
{
    const float TurnsInAir = 2.2f;
    const float TurnsAtRest = 0.6f;

    /// <summary>The width of the picture when it is seen from the side, as a share of its full width.</summary>
    const float Thickness = 0.22f;

    [Given]
    public ADrop Drop = null!;

    float turns;

    protected override void OnEnable() => turns = Rng.Look.Unit();

    protected override void OnUpdate()
    {
        turns += Time.Delta * (Drop.Motion.IsBounceComplete && !Drop.IsPickedUp ? TurnsAtRest : TurnsInAir);

        // The square root lets the picture linger while it faces the player.
        float width = MathF.Sqrt(Math.Abs(MathF.Cos(turns * MathF.Tau)));
        Transform.LocalScale = new(Math.Max(Thickness, width), 1, 1);
    }
}
