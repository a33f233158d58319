/*
 * Tells the injection how to obtain the theme manager and the two collider components of the
 * environment.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Gameplay.Surroundings;

sealed class SurroundingsBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<ThemeManager>(21),
        Copy<EnvironmentCollidersController>(209, EnvironmentTemplates.CollidersAddress),
        InScene<EnvironmentColliderFitter>(210),
    ];
}
