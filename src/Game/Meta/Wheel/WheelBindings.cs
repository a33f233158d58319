using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Wheel;

sealed class WheelBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<ReviveLuckyWheelManager>(212),
    ];
}
