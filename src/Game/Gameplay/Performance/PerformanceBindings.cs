/*
 * Binds the performance monitor on condition that its config is enabled, so otherwise no frame
 * rate is rated.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Gameplay.Performance;

sealed class PerformanceBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<PerformanceMonitor>(208).When<PerformanceMonitorConfig>(c => c.Enabled),
    ];
}
