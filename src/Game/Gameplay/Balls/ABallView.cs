/*
 * Gives hit code a ball's radius, so that flak measures to its edge, not its centre.
 */
namespace Tumbrix.Gameplay.Balls;

/// <summary>The look of one ball.</summary>
[NotYet("No ball is spawned; hit records only name the class.")]
public abstract class ABallView : Component
{
    public abstract float GetScaledRadius();

    public virtual void AnimateCannonHit() { }
}
