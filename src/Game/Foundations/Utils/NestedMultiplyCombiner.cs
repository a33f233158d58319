namespace Tumbrix.Foundations.Utils;

/// <summary>Multiplies its own factors by the current product of its parent.</summary>
public sealed class NestedMultiplyCombiner(MultiplyCombiner parent, float startMultiplier = 1) : MultiplyCombiner(startMultiplier)
{
    public override float GetMultiplier() => base.GetMultiplier() * parent.GetMultiplier();
}
