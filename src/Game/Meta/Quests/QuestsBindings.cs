/*
 * Registers the quests' manager, screen manager and analytics, each on the condition that the
 * daily quests' config is enabled.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Quests;

sealed class QuestsBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<QuestsManager>(183).When<DailyQuestsConfig>(c => c.IsEnabled),
        New<QuestsScreenManager>(184).When<DailyQuestsConfig>(c => c.IsEnabled),
        New<QuestAnalytics>(361).When<DailyQuestsConfig>(c => c.IsEnabled),
    ];
}
