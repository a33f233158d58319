namespace Tumbrix.Gameplay.Drones.Twins;

/// <summary>The view of one twin. The lamp at the drone's lower end gathers sparks before an attack and glows during the attack.</summary>
sealed class TwinDroneView : BaseDroneView
{
    /// <summary>One end of the lightning between the twins.</summary>
    [Given]
    public Transform Pivot = null!;

    [Given]
    public Particles ChargeParticle = null!;

    [Given]
    public SceneObject AttackGlow = null!;

    public void SetCharged() => ChargeParticle.Play();

    public void SetAttackState(bool isAttack)
    {
        AttackGlow.IsActive = isAttack;
        if (!isAttack)
            ChargeParticle.Stop(clear: true);
    }
}
