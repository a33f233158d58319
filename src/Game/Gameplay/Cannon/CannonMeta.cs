namespace Tumbrix.Gameplay.Cannon;

/// <summary>One skin of the cannon.</summary>
[NotYet("It has no templates to dress the cannon with.")]
public sealed class CannonMeta
{
    public int Id;
    public string PrefabName = "";
    public SuperNumber DiamondPrice;
    public bool IsSubscriptionReward;
    public bool CanExplode;
}
