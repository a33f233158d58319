using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Elements;

/// <summary>Shows the flashes of a lightning chain, even after the chain has ended.</summary>
sealed class LightningArcs
{
    ComponentObjectPool<LightningArc> Pool =>
        field ??= ComponentObjectPool<LightningArc>.CreatePool(Assets.Get<Template<LightningArc>>("Elements/LightningArc")!);

    public void Show(BallReference? from, Vector3 fromPosition, BallReference to) =>
        Pool.Pop(Vector3.Zero).Show(from, fromPosition, to, Pool.Push);
}
