namespace Tumbrix.Meta.MapEvent.World;

/// <summary>Keeps one view for each required id. Views whose id is no longer required are hidden and used again for new ids.</summary>
public sealed class PooledViewList<TView>(Func<TView> make)
    where TView : Component
{
    readonly OrderedDictionary<int, TView> activeItems = [];
    readonly Queue<TView> inactiveItems = [];

    public IReadOnlyDictionary<int, TView> Items => activeItems;

    internal void RefreshWithActualIds(ICollection<int> requiredIds)
    {
        foreach (var (id, view) in activeItems.Where(item => !requiredIds.Contains(item.Key)).ToList())
        {
            view.Object.IsActive = false;
            activeItems.Remove(id);
            inactiveItems.Enqueue(view);
        }

        foreach (var id in requiredIds.Where(id => !activeItems.ContainsKey(id)))
        {
            var view = activeItems[id] = inactiveItems.TryDequeue(out var parked) ? parked : make();
            view.Object.IsActive = true;
            (view as NodeView)?.Id = id;
        }
    }
}
