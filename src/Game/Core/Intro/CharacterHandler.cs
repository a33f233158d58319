/*
 * Copies the public pose fields onto the bound cannon and its character view in each late update,
 * so that changes made during the frame's updates still show in that frame. Without a living bound
 * cannon, nothing is moved.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Weapons.Looks;

namespace Tumbrix.Core.Intro;

/// <summary>Moves the character in the opening scene. The character hops while its shadow stays on the ground.</summary>
sealed class CharacterHandler : Component
{
    public float X;
    public float Height;
    public float Lean;
    public bool IsIntroIdleAnim;

    CannonController? cannon;

    public void Bind(CannonController target) => cannon = target;

    public void Unbind()
    {
        // Applies the last pose once more, since no late update reaches this cannon after its
        // release.
        Sync();
        cannon = null;
    }

    protected override void OnLateUpdate() => Sync();

    void Sync()
    {
        if (!cannon.IsAlive())
            return;
        cannon.Transform.Position = cannon.Transform.Position with { X = X };
        if (cannon.CannonFireController.WeaponViewController.CurrentWeapon is not CharacterWeaponView view)
            return;
        view.ViewPivot.LocalPosition = view.ViewPivot.LocalPosition with { Y = Height };
        view.ViewPivot.LocalAngle = Lean;
        view.Animator.Set(CharacterWeaponView.IntroIdleFlag, IsIntroIdleAnim);
    }
}
