/*
 * Lists SignUpRewardManager as this folder's one binding for injection.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Ui.Settings;

sealed class SettingsBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<SignUpRewardManager>(6),
    ];
}
