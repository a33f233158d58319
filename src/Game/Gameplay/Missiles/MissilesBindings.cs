using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Gameplay.Missiles;

sealed class MissilesBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<MissileLauncherManager>(90),
    ];
}
