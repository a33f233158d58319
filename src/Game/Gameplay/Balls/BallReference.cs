namespace Tumbrix.Gameplay.Balls;

/// <summary>A ball to keep track of. Controllers are pooled and show one ball after another, so only the model says which ball it is.</summary>
public sealed record BallReference(BallModel Model, ABallController Controller)
{
    public bool Equals(BallReference? other) => other != null && ReferenceEquals(Model, other.Model);

    public override int GetHashCode() => Model.GetHashCode();
}
