using Tumbrix.Gameplay.Cannon;

namespace Tumbrix.Ui.Shared.Decorations;

/// <summary>Keeps the hand of the start prompt under the swaying cannon, as if the hand moved the cannon.</summary>
public sealed class SwipeToStartHandComponent : Component
{
    public float XStart;
    public float XFinish;

    [Inject]
    readonly CannonManager cannonManager = null!;

    protected override void OnUpdate()
    {
        if (cannonManager.GetMainCannon() is { } cannon)
            Object.Box.Position = Object.Box.Position with
            {
                X = float.Lerp(XStart, XFinish, Mathf.Clamp01(cannon.Transform.Position.X + 0.5f)),
            };
    }
}
