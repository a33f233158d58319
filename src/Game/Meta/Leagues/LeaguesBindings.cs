/*
 * Supplies the injection rows for the leagues: the profile attributes as data, and the two
 * managers and the popups controller as New rows.
 */
using Tumbrix.Meta.Leagues.Screens;
using Tumbrix.Meta.Leagues.Server;
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Leagues;

sealed class LeaguesBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        Data<LeagueProfileAttributesDatabase>(41),
        New<LeaguePopupsController>(54),
        New<LeaguesBackendManager>(55),
        New<LeagueManager>(56),
    ];
}
