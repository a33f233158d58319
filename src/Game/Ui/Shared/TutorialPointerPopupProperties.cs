namespace Tumbrix.Ui.Shared;

/// <summary>The place in the world to point at, and the arrow's preferred angle in degrees. At 0, the arrow points down.</summary>
public sealed class TutorialPointerPopupProperties(Vector3 position, float angle) : GameScreenProperties
{
    internal Vector3 Position => position;
    internal float Angle => angle;
}
