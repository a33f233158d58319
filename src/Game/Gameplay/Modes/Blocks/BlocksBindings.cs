/*
 * Registers the classes of the falling-blocks mode. All but BallGroundHitManager depend on
 * FallingBlocksConfig.IsEnabled, so a class used outside the mode must accept null for them, as
 * BlockBallHitController does with FallingBlocksMoveController.
 */
using Tumbrix.Gameplay.Modes.Blocks.Rows;
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Gameplay.Modes.Blocks;

sealed class BlocksBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<BallGroundHitManager>(35),
        New<FallingBlocksCameraController>(129).When<FallingBlocksConfig>(c => c.IsEnabled),
        New<FallingBlocksManager>(130).When<FallingBlocksConfig>(c => c.IsEnabled),
        New<FallingBlocksMoveController>(131).When<FallingBlocksConfig>(c => c.IsEnabled),
        New<BlockRowManager>(132).When<FallingBlocksConfig>(c => c.IsEnabled),
        New<FallingBlocksFactory>(133).When<FallingBlocksConfig>(c => c.IsEnabled),
    ];
}
