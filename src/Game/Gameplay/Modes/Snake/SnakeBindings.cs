using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Gameplay.Modes.Snake;

sealed class SnakeBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        Data<SnakePaths>(310).When<SnakeConfig>(c => c.IsEnabled),
        New<SnakeManager>(311).When<SnakeConfig>(c => c.IsEnabled),
    ];
}
