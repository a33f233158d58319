namespace Tumbrix.Gameplay.Surroundings.Ornaments;

/// <summary>Moves its object to the left, and starts again on the right.</summary>
[Unused("no scenery has one")]
sealed class CloudMovement : Component
{
    public float Speed = 1;
    public float LeftBoundary = -10;
    public float RightBoundary = 10;

    protected override void OnUpdate()
    {
        float x = Transform.Position.X - Speed * Time.Delta;
        Transform.Position = Transform.Position with { X = x < LeftBoundary ? RightBoundary : x };
    }
}
