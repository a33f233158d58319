/*
 * Registers the dragon manager on condition that the levels order config reports having the dragon
 * level type.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Levels.Tuning;
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Gameplay.Modes.Dragon;

sealed class DragonBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<DragonManager>(134).When<LevelsOrderConfig>(c => c.HasLevelType((int)LevelType.Dragon)),
    ];
}
