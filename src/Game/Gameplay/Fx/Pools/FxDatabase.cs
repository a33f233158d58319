namespace Tumbrix.Gameplay.Fx.Pools;

/// <summary>The few effects that are plain objects, each in a <see cref="GameObjectPool"/> of its own.</summary>
public sealed class FxDatabase
{
    public List<FxGameObjectItem> FXList = [];
}

/// <summary>One plain effect, and the size that its pool starts with.</summary>
public sealed record FxGameObjectItem(FxEnum Type, Template Prefab, int PreallocateCount);
