using Tumbrix.Gameplay.Modes.Blocks.Rows;
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Gameplay.Modes.Blocks;

sealed class BlocksBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<FallingBlocksCameraController>(314).When<FallingBlocksConfig>(c => c.IsEnabled),
        New<FallingBlocksManager>(315).When<FallingBlocksConfig>(c => c.IsEnabled),
        New<FallingBlocksMoveController>(316).When<FallingBlocksConfig>(c => c.IsEnabled),
        New<BlockRowManager>(317).When<FallingBlocksConfig>(c => c.IsEnabled),
        New<BallGroundHitManager>(318).When<FallingBlocksConfig>(c => c.IsEnabled),
    ];
}
