using Tumbrix.Gameplay.Cannon;

namespace Tumbrix.Ui.Shared.Decorations;

/// <summary>Keeps the start prompt's hand under the swaying cannon, as if it were the hand that moves it.</summary>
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
