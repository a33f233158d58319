namespace Tumbrix.Foundations.Utils;

/// <summary>Its own factors times whatever its parent holds at the moment.</summary>
public sealed class NestedMultiplyCombiner(MultiplyCombiner parent, float startMultiplier = 1) : MultiplyCombiner(startMultiplier)
{
    public override float GetMultiplier() => base.GetMultiplier() * parent.GetMultiplier();
}
