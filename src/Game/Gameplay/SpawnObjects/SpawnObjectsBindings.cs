/*
 * Registers SpawnObjectsManager and hands it the loaded templates, from which its Init builds the
 * pools.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Gameplay.SpawnObjects;

sealed class SpawnObjectsBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<SpawnObjectsManager>(88).Then(manager => manager.SetPoolPrefabs(ContentData.Load<SpawnObjectPoolDatabase>().LoadAll())),
    ];
}
