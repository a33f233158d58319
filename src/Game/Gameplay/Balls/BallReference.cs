namespace Tumbrix.Gameplay.Balls;

/// <summary>A ball to keep track of. Pooled controllers serve one ball after another, so only the model identifies a ball.</summary>
public sealed record BallReference(BallModel Model, ABallController Controller)
{
    public bool Equals(BallReference? other) => other != null && ReferenceEquals(Model, other.Model);

    public override int GetHashCode() => Model.GetHashCode();
}
