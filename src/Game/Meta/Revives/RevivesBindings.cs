/*
 * Registers the revive popup's controller, the revive desk and the video quota, each under its own
 * number.
 */
using Tumbrix.Meta.Revives.Screens;
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Revives;

sealed class RevivesBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<SecondChancePopupController>(205),
        New<ReviveDesk>(240),
        New<VideoReviveQuota>(241),
    ];
}
