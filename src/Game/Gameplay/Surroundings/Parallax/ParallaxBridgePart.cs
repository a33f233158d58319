/*
 * Switches a bridge piece between standing, led by its optional animator, and falling, led by its
 * physics body.
 */
namespace Tumbrix.Gameplay.Surroundings.Parallax;

/// <summary>A piece of the plank bridge. The piece can fall and be put back.</summary>
sealed class ParallaxBridgePart : Component
{
    public bool IsDestructible = true;
    public Animator? Animator;

    [Given]
    public Body Rigbody = null!;
    /// <summary>
    /// Must be set before Restore, which also runs when the bridge is first prepared and would
    /// otherwise move the piece to its parent's origin.
    /// </summary>
    public Vector3 InitialLocalPosition;

    public void Fall(Vector2 velocity, float spin)
    {
        Animator?.IsEnabled = false;
        Rigbody.IsEnabled = true;
        Rigbody.IsFalling = true;
        Rigbody.Velocity = velocity;
        Rigbody.Spin = spin;
    }

    public void Restore()
    {
        Animator?.IsEnabled = true;
        Rigbody.IsEnabled = false;
        Transform.LocalPosition = InitialLocalPosition;
        Transform.LocalAngle = 0;
    }
}
