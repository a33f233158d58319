using Tumbrix.Game.Tests.Balls;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Drops.Kinds;

namespace Tumbrix.Game.Tests.Drops;

/// <summary>A level in which the test makes the drops, with the cannon standing in the middle.</summary>
public abstract class DropTest : FieldTest
{
    /// <summary>A drop that starts here comes to rest out of the cannon's reach.</summary>
    protected static readonly Vector3 Aside = new(4.2f, 0.4f, 0);
    protected static readonly Vector3 OnCannon = new(0, 0.5f, 0);

    protected DropManager Manager => Game.Get<DropManager>();
    protected IReadOnlyList<ADrop> Drops => Manager.Drops;
    protected long Coins => Game.Balance();
    protected int[] CoinsOnField => [.. Drops.OfType<CoinDrop>().Select(coin => (int)coin.DropData.Value)];

    protected void Touch(ADrop drop) => Game.Signal<CollectDropSignal>().Dispatch(drop);

    protected ADrop CoinAside(int value)
    {
        Manager.CreateCoinDrop(Aside, value);
        Drops[^1].Motion.Velocity = default;
        return Drops[^1];
    }
}
