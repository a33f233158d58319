/*
 * Lends out widgets built from the template of T. Fill must run before Take or Return, because it
 * creates the pool that both use. Take resets each widget before handing it over, and Return
 * releases its view object before pushing it back.
 */
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Rewards;

/// <summary>Reward widgets of one size. They are reset before each new use.</summary>
sealed class RewardWidgetPool<T>
    where T : RewardWidgetBase, new()
{
    const int Prepared = 4;

    ComponentObjectPool<T> pool = null!;

    public void Fill()
    {
        // There is nothing to dispose on the first call; a later Fill disposes the old pool before
        // replacing it.
        pool?.DisposePool();
        pool = ComponentObjectPool<T>.CreatePool(Views.TemplateOf<T>());
        pool.Allocate(Prepared);
    }

    public T Take(Transform parent)
    {
        var widget = pool.Pop(parent.Position, Quaternion.Identity, parent, worldPosStays: false, updateLocalPosition: true);
        widget.Rest();
        widget.SetVisible(true);
        widget.SetCustomPreview(null);
        widget.CurrentInventoryType = InventoryType.None;
        return widget;
    }

    public void Return(IEnumerable<T> widgets)
    {
        foreach (var widget in widgets)
        {
            widget.ReleaseViewObject();
            widget.UsesViewObject = false;
            pool.Push(widget);
        }
    }
}
