/*
 * Lists the bindings by which the injection code creates this feature's shared classes.
 */
using Tumbrix.Meta.Chests.Scenes;
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Chests;

sealed class ChestsBindings : IBindings
{
    public Binding[] Rows() => [New<FreeChestManager>(164), New<RenderSceneCreator>(173), New<OwedRewards>(360)];
}
