/*
 * Gives the container its rows for drops: the two data collections, DropManager and
 * LevelDropCalculator.
 */
using Tumbrix.Gameplay.Drops.Rules;
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Gameplay.Drops;

sealed class DropsBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        Data<LevelDropTypeCollection>(17),
        Data<DropPoolDatabase>(43),
        New<DropManager>(44),
        New<LevelDropCalculator>(45),
    ];
}
