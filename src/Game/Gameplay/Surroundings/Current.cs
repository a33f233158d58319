namespace Tumbrix.Gameplay.Surroundings;

/// <summary>Makes a tiled image flow sideways, even while the game is paused.</summary>
public sealed class Current : Component
{
    public float TilesASecond = 0.01f;

    Image Image => field ??= Object.Get<Image>()!;

    protected override void OnUpdate() => Image.TileOffset.X = (Image.TileOffset.X + TilesASecond * Time.RealDelta) % 1;
}
