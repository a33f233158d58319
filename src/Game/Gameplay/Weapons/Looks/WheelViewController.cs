namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>Owns the wheels that a cannon shows.</summary>
[NotYet("It always shows the first wheels.")]
public sealed class WheelViewController : Component
{
    [Given]
    public CannonController CannonController = null!;

    [Given]
    public Transform WheelParent = null!;

    public BaseWheelView? CurrentWheel { get; private set; }

    protected override void OnStart()
    {
        CurrentWheel = WheelParent.Object.Add<BaseWheelView>();
        foreach (float x in new[] { -0.44f, 0.44f })
        {
            var wheel = WheelParent.Object.Child("Wheel", x, 0.27f);
            CannonController.View.AddSpriteRenderers([wheel.Add<Image>(image => image.Sprite = Sprite.Named("cannon/default-1-wheel"))]);
            CannonController.CannonExplodeController.AddPart(wheel.Add<CannonPart>(part => part.IsRound = true), true, false);
        }
    }
}
