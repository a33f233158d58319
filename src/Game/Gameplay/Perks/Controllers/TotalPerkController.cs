namespace Tumbrix.Gameplay.Perks.Controllers;

/// <summary>Controls a kind of perk whose shares add up to one running total.</summary>
abstract class TotalPerkController(PerkType type) : APerkController(type)
{
    /// <summary>A total below this counts as 0, because adding and removing floats leaves small rounding errors.</summary>
    const float Residue = 0.0001f;

    protected float BonusValue { get; private set; }

    /// <summary>The limit of the total. It only applies to additions: a removal takes off the full value.</summary>
    protected virtual float MaxBonus => float.PositiveInfinity;

    protected abstract void OnAdded(float sum);

    protected abstract void OnRemoved();

    protected override void Apply(Share[] shares)
    {
        float sum = shares.Sum(share => share.Value);
        BonusValue = Math.Min(BonusValue + sum, MaxBonus);
        OnAdded(sum);
    }

    protected override void Remove(Share[] shares)
    {
        float left = BonusValue - shares.Sum(share => share.Value);
        BonusValue = left < Residue ? 0 : left;
        OnRemoved();
    }
}
