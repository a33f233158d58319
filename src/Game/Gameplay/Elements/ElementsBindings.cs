/*
 * Binds each manager only while its missile perk is enabled, so classes such as FlameController
 * must accept a null manager.
 */
using Tumbrix.Gameplay.Perks;
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Gameplay.Elements;

sealed class ElementsBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<FlameManager>(101).When<PerksConfig>(c => c.FlameMissilePerkConfig.Enabled),
        New<FrostManager>(103).When<PerksConfig>(c => c.FrostMissilePerkConfig.Enabled),
        New<LightningArcs>(340),
    ];
}
