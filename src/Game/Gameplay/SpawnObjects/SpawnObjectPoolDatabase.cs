namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>The templates of the spawn objects, each under the name of its <see cref="SpawnObjectType"/>.</summary>
sealed class SpawnObjectPoolDatabase : ScriptablePrefabReferenceContainer<PoolEntry, BaseSpawnObject>
{
    /// <summary>A template that can't be loaded is left out.</summary>
    public List<(Template<BaseSpawnObject> Template, int PreallocateCount)> LoadAll() =>
        [
            .. from entry in Entries
            let template = Get(this, entry.Identifier)
            where template is not null
            select (template, entry.PreallocateCount),
        ];
}
