/*
 * Lists the bindings of the shared UI under ascending numbers from 10 to 220. New names just a
 * type, while Made is given the method that makes the object, such as UiSetup.StartFramework.
 */
using Tumbrix.Ui.Shared.Decorations;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.Nesting;
using Tumbrix.Ui.Shared.Queueing;
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Ui.Shared;

sealed class SharedUiBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<PopupQueueManager>(10),
        New<DiUIElementFactory>(187),
        Made(188, UiSetup.StartFramework),
        Made(189, UiSetup.MakePreloader),
        New<NestedScreenTracker>(190),
        New<InventoryAboveController>(191),
        Made(192, UISettings.OfGame),
        New<TabBadges>(215),
        Made(220, VignetteComponent.Make),
    ];
}
