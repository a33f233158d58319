using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;
using Tumbrix.Gameplay.Drops.Rules;

namespace Tumbrix.Gameplay.Modes.Blocks;

/// <summary>Prepares each block that the level sends in.</summary>
sealed class FallingBlocksFactory
{
    [Inject]
    readonly LevelDropTypeCollection levelDropTypeCollection = null!;

    public void SetupBlock(ABallController block)
    {
        // The block can't be hurt until it is out of the portal.
        block.Model.IsImmortal = true;
        // A reused block may have gone back to its pool while it was still growing.
        block.Transform.LocalScale = Vector3.One;
        if (block.View is not BlockView view)
            return;
        view.SortingDepth.Order = 0;
        view.Cargo?.Sprite = block.Model.Drops is [var drop, ..] ? levelDropTypeCollection.GetInfo(drop.Type)?.Sprite : view.Cargo.Sprite;
    }
}
