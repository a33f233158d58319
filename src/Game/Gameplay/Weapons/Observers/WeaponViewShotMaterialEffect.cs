/*
 * Runs a routine from the start to the end of firing that cycles the target's flash through two
 * colours, and treats a state reset like the end of firing.
 */
namespace Tumbrix.Gameplay.Weapons.Observers;

/// <summary>Makes a picture flicker while the weapon fires.</summary>
sealed class WeaponViewShotMaterialEffect : WeaponViewObserver
{
    [Given]
    public Renderer Target = null!;
    public Color Color1;
    public Color Color2;

    Routine? flicker;

    protected override void OnWeaponFireStart()
    {
        Stop(flicker);
        flicker = Start(Flicker());
    }

    protected override void OnWeaponFireFinish()
    {
        Stop(flicker);
        // The stopped routine leaves its last colour behind, so it is cleared here.
        Target.Flash = Color.Clear;
    }

    protected override void OnWeaponStateReset() => OnWeaponFireFinish();

    IEnumerator<Wait> Flicker()
    {
        // Each entry lasts two frames, so one round takes eight, the last two without a flash.
        Color[] cycle = [Color1, Color2, Color1, Color.Clear];
        for (int step = 0; ; step = (step + 1) % cycle.Length)
        {
            yield return Wait.Frame;
            yield return Wait.Frame;
            Target.Flash = cycle[step];
        }
    }
}
