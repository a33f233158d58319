/*
 * Binds the manager, the parts factory and the path data of snake levels, each on condition that
 * SnakeConfig.IsEnabled holds.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Gameplay.Modes.Snake;

sealed class SnakeBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<SnakeManager>(127).When<SnakeConfig>(c => c.IsEnabled),
        New<SnakePartsFactory>(128).When<SnakeConfig>(c => c.IsEnabled),
        Data<SnakePaths>(310).When<SnakeConfig>(c => c.IsEnabled),
    ];
}
