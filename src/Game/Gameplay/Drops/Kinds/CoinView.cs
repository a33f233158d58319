using Tumbrix.Meta.Economy;

namespace Tumbrix.Gameplay.Drops.Kinds;

/// <summary>Shows the coin of a given value in this object's image.</summary>
public sealed class CoinView : Component
{
    /// <summary>The coins' sprites, from the lowest value to the highest.</summary>
    public static readonly IReadOnlyList<string> Faces = [.. new[] { 3, 8, 7, 6, 5, 4, 2, 1 }.Select(face => $"drop/coin-{face}")];

    [Inject]
    readonly EconomyManager economyManager = null!;

    /// <summary>If the economy has no coin of this value, the image shows the first face.</summary>
    public void Init(int value) =>
        Object.Get<Image>()!.Sprite = Sprite.Named(Faces[Math.Max(0, Array.IndexOf(economyManager.EconomyConfig.CoinValues(), value))]);
}
