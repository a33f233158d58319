/*
 * Sets the cannon's size from the perk's total bonus after each addition or removal, and shows a
 * puff after an addition.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Fx;

namespace Tumbrix.Gameplay.Perks.Controllers;

/// <summary>Shrinks the main cannon.</summary>
sealed class SmallCannonPerkController() : TotalPerkController(PerkType.SmallCannon)
{
    const float PuffDelay = 0.5f;

    [Inject]
    readonly CannonSizeController cannonSizeController = null!;

    [Inject]
    readonly FxManager fxManager = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    protected override void OnAdded(float sum)
    {
        cannonSizeController.SetSize(BonusValue);
        // The size changes at once; the puff follows half a second later in real time.
        if (sum > 0)
            Tween.After(PuffDelay, Puff).OnRealTime();
    }

    protected override void OnRemoved() => cannonSizeController.SetSize(BonusValue);

    void Puff()
    {
        // Looked up only now, because the cannon may have moved or gone during the delay.
        if (cannonManager.GetMainCannon() is { } cannon)
            fxManager.GetPerkSmallCannonVFX(cannon.Transform.Position);
    }
}
