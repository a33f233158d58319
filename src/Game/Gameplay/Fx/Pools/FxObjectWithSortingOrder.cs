namespace Tumbrix.Gameplay.Fx.Pools;

/// <summary>An effect that can follow a transform and a changing drawing order.</summary>
public class FxObjectWithSortingOrder : FxObject
{
    public Renderer[] Renderers = [];
    public bool FollowRotation = true;
    public bool FollowScale = true;

    int[] defaultSortingOrders = [];
    Func<int>? sortingOrderGetter;
    int sortingOrderOffset;
    Transform? attachedToTransform;
    float attachedScale = 1;

    protected override void OnCreate() => defaultSortingOrders = [.. Renderers.Select(renderer => renderer.Order)];

    protected override void OnUpdate()
    {
        base.OnUpdate();
        Follow();
        Sort();
    }

    /// <summary>From now on, each renderer's order is its designed order plus the getter's result and the offset.</summary>
    internal void InitSortingOrder(Func<int> getter, int offset)
    {
        sortingOrderGetter = getter;
        sortingOrderOffset = offset;
        Sort();
    }

    /// <summary>Makes the effect follow a transform until that transform's object is switched off.</summary>
    internal void AttachToTransform(Transform transform, float scale)
    {
        attachedToTransform = transform;
        attachedScale = scale;
        Follow();
    }

    public override void Despawn()
    {
        sortingOrderGetter = null;
        attachedToTransform = null;
        base.Despawn();
    }

    void Follow()
    {
        if (attachedToTransform is not { Object.IsActiveInTree: true } target)
        {
            attachedToTransform = null;
            return;
        }
        Transform.Position = target.Position;
        if (FollowRotation)
            Transform.Rotation = target.Rotation;
        if (FollowScale)
            Transform.LocalScale = target.Scale * attachedScale;
    }

    void Sort()
    {
        if (sortingOrderGetter is null)
            return;
        int order = sortingOrderGetter() + sortingOrderOffset;
        for (int i = 0; i < defaultSortingOrders.Length; i++)
            Renderers[i].Order = defaultSortingOrders[i] + order;
    }
}
