using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Reminders;

sealed class RemindersBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<LocalNotificationManager>(186),
    ];
}
