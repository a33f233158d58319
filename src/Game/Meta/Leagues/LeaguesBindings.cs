using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Leagues;

sealed class LeaguesBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<LeagueManager>(56),
    ];
}
