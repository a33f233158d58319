using Tumbrix.Gameplay.Cannon;

namespace Tumbrix.Ui.Shared.Decorations;

/// <summary>Moves the hand of the start prompt in step with the swaying cannon, as if the hand moved the cannon.</summary>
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
