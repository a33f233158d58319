using static Tumbrix.Core.Boot.Binding;

namespace Tumbrix.Core.Boot;

/// <summary>
/// Every service of the game. The row is its place in the order of injection, <c>Init</c> and ticks; <see cref="Binding"/> has the kinds.
/// To add one, put one line at its place: lines of several authors merge by themselves.
/// </summary>
static class GameBindings
{
    // csharpier-ignore
    public static Binding[] Rows() =>
    [
        New<RemoteConfigsManager>(8),
        New<PlayerDataManager>(11).Then(store => store.PreInit()),
        New<GameUIStates>(154),
        InScene<Camera>(155),
        InScene<Camera>(156, id: "UICamera"),
    ];
}
