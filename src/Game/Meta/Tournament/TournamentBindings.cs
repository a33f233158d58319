/*
 * Registers the tournament's manager only if the configuration has the feature enabled.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Tournament;

sealed class TournamentBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<TournamentsManager>(57).When<TournamentsConfig>(config => config.IsFeatureEnabled),
    ];
}
