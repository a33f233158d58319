namespace Tumbrix.Ui.Shared;

/// <summary>The spot of the world to point at, and how many degrees the pointer is turned from pointing down.</summary>
public sealed class TutorialPointerPopupProperties(Vector3 position, float angle) : GameScreenProperties
{
    internal Vector3 Position => position;
    internal float Angle => angle;
}
