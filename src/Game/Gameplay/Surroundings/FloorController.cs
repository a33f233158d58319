namespace Tumbrix.Gameplay.Surroundings;

/// <summary>The bridge that balls can break.</summary>
[NotYet("There is no bridge.")]
public sealed class FloorController
{
    public bool IsDestroyed => false;
    public float FullHealth => 0;

    public void RestoreHealth(float restorePercent) { }
}
