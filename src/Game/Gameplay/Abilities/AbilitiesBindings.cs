using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Gameplay.Abilities;

sealed class AbilitiesBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<AbilityManager>(106),
    ];
}
