namespace Tumbrix.Gameplay.Surroundings;

/// <summary>Lets the tiles of the image on its object flow sideways, also while the game stands still.</summary>
public sealed class Current : Component
{
    public float TilesASecond = 0.01f;

    Image Image => field ??= Object.Get<Image>()!;

    protected override void OnUpdate() => Image.TileOffset.X = (Image.TileOffset.X + TilesASecond * Time.RealDelta) % 1;
}
