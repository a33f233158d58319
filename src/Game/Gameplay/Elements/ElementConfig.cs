namespace Tumbrix.Gameplay.Elements;

/// <summary>The settings that a tier of fire and a tier of frost have in common.</summary>
public abstract class ElementConfig
{
    [ShortKey("A")]
    public int SubTypeId;

    /// <summary>The formula for the damage of each tick.</summary>
    [ShortKey("B")]
    public string DamageFormula = "{dps}";

    [ShortKey("C")]
    public float DamageCooldown = 0.5f;

    /// <summary>
    /// Seconds that the fire or frost lasts, without those that perks add. 0 sets no limit, but a frozen ball then soon moves again.
    /// </summary>
    [ShortKey("D")]
    public float Lifetime = 1;
}
