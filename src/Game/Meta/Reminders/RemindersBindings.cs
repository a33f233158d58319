/*
 * Registers the reminder config and the manager that schedules the reminders.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Reminders;

sealed class RemindersBindings : IBindings
{
    public Binding[] Rows() => [Config<LocalNotificationsConfig>(185), New<LocalNotificationManager>(186)];
}
