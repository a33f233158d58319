/*
 * Takes effects from the pools and ties them to a ball's view, as children or as followers. Pop
 * chooses the manner by the effect's ID and leaves the work to PopSortedEffect, which places the
 * effect and calls Fit for its sorting order and mask. Effects that belong to the view are also
 * entered in its AttachedFx.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;
using Tumbrix.Gameplay.Fx.Pools;
using static Tumbrix.Gameplay.Fx.FxEnum;

namespace Tumbrix.Gameplay.Fx.Hub;

/// <summary>Effects that follow a ball.</summary>
sealed class BallAuras(FxPoolService pools)
{
    const int FirstAppearingBlockId = 6;

    /// <summary>
    /// The order matters, as the index is the block ID minus FirstAppearingBlockId: 6 gives
    /// FxBlockAppearing1x1 and 11 gives FxBubbleAppearing.
    /// </summary>
    static readonly FxEnum[] BlockAppearingFxEnums =
    [
        FxBlockAppearing1x1,
        FxBlockAppearing2x1,
        FxBlockAppearing1x2,
        FxBlockAppearing2x2,
        FxBlockPowerUpAppearing,
        FxBubbleAppearing,
    ];

    /// <summary>Shows an effect of fire or frost on a ball.</summary>
    public FxObject? Pop(FxEnum id, ABallView? view) =>
        id switch
        {
            FlameHit => PopSortedEffect(id, view, attached: true, sortingOrderOffset: 6),
            FlameDamage or FlameEffectUpgraded or FrostExplosionBall or FrostMissileExplosionSpreading => PopSortedEffect(
                id,
                view,
                attached: true
            ),
            FrostExplosion or FrostUpgradedExplosion or FrostDamageStart => PopSortedEffect(
                id,
                view,
                attached: false,
                sortingOrderOffset: 4
            ),
            FrostDamage => PopSortedEffect(id, view, attached: false, scaleRatio: 1.1f),
            _ => PopSortedEffect(id, view, attached: false),
        };

    /// <param name="attached">Whether the effect becomes a child of the ball. If not, the effect only follows the ball.</param>
    public FxObject? PopSortedEffect(FxEnum id, ABallView? view, bool attached, int sortingOrderOffset = 0, float scaleRatio = 1)
    {
        if (
            view is null
            || pools.Pop(id, view.Transform.Position, parent: attached ? view.FXParent : null) is not FxObjectWithSortingOrder effect
        )
            return null;
        if (attached)
        {
            view.AttachedFx.AddFxObject(effect);
            // The effect comes from a pool, so place, angle and scale are all set anew relative to
            // the ball.
            effect.Transform.LocalPosition = Vector3.Zero;
            effect.Transform.LocalAngle = 0;
            effect.Transform.LocalScale = new(scaleRatio);
        }
        else
            effect.AttachToTransform(view.FXParent, scaleRatio);
        Fit(effect, view, sortingOrderOffset);
        return effect;
    }

    public void OnBallSplitted(ABallController[] children)
    {
        foreach (var child in children)
        {
            // A dead child is ruled out before a mask is taken. PopSortedEffect enters only
            // attached effects in AttachedFx, so this follower is added here.
            if (child.IsAlive() && PopSortedEffect(FxBallSplitMask, child.View, attached: false) is { } effect)
                child.View.AttachedFx.AddFxObject(effect);
        }
    }

    /// <summary>Shows an effect around a ball: the first effect for the two smaller sizes, the second for the two larger ones.</summary>
    public void Wrap(ABallView view, int level, float angle, FxEnum[] smallAndLarge)
    {
        // Levels 0 and 1 take the first effect and 2 and 3 the second, by integer division. Other
        // levels leave before the array is indexed.
        if (level is < 0 or > 3 || pools.Pop(smallAndLarge[level / 2], view.Transform.Position, angle, view.Transform) is not { } effect)
            return;
        effect.Transform.SetWorldSize(
            level == 1 ? 1.4f
            : level == 3 ? 1.2f
            : 1
        );
        (effect as FxObjectWithRendererSortingOrder)?.SortFrom(view.ClingingOrder);
        view.AttachedFx.AddFxObject(effect);
    }

    public FxObject? PopBlockAppearanceFx(int blockId, ABallView view)
    {
        // ElementAtOrDefault doesn't throw for IDs outside the table, such as 5, which gives index
        // -1.
        var id = BlockAppearingFxEnums.ElementAtOrDefault(blockId - FirstAppearingBlockId);
        if (id == None || pools.Pop(id, view.Transform.Position, parent: view.FXParent) is not { } effect)
            return null;
        view.AttachedFx.AddFxObject(effect);
        return effect;
    }

    static void Fit(FxObjectWithSortingOrder effect, ABallView view, int sortingOrderOffset)
    {
        // Passed as a function, so that the effect can ask for the ball's current order and not
        // just the one at this moment.
        effect.InitSortingOrder(() => view.ClingingOrder, sortingOrderOffset);
        if (effect is not FxObjectWithSpriteMask masked)
            return;
        masked.SpriteMask.IsEnabled = view is ASpriteBallView;
        // Set even when the mask is off, which replaces the shape left by the effect's last ball.
        // Disc also serves a sprite view without a MaskSprite.
        masked.MaskShape.Sprite = (view as ASpriteBallView)?.MaskSprite ?? Sprite.Disc;
    }
}
