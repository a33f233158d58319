namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>Owns the weapon that a cannon shows.</summary>
[NotYet("It always shows the first cannon.")]
public sealed class WeaponViewController : Component
{
    [Given]
    public CannonController CannonController = null!;

    [Given]
    public Transform WeaponParent = null!;

    public IWeaponView? CurrentWeapon => null;

    protected override void OnStart()
    {
        Mount("barrel", 0.98f, 0.45f);
        Mount("carriage", 0.44f, 0.24f);
    }

    void Mount(string name, float y, float radius)
    {
        var piece = WeaponParent.Object.Child(name, 0, y);
        CannonController.View.AddSpriteRenderers([piece.Add<Image>(image => image.Sprite = Sprite.Named($"cannon/default-1-{name}"))]);
        CannonController.CannonExplodeController.AddPart(piece.Add<CannonPart>(part => part.Radius = radius), true, false);
    }
}
