/*
 * Builds the spiked floor as a row of chunks that together span the field. Each chunk has its own
 * collider and two pictures of spikes, and all chunks report to one projectile on the root. The
 * controller is added last because it is given that projectile.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Perks.Spikes;

[Templates]
static class SpikedFloorTemplates
{
    /// <summary>
    /// The places drawn by the controller are indexes into these chunks, so the config should not
    /// list more weights than this.
    /// </summary>
    const int Chunks = 5;
    const float ChunkWidth = 2 * Field.HalfWidth / Chunks;
    const float Height = 0.46f;

    [Address("SpawnObjects/SpikedFloor")]
    public static BaseSpawnObject SpikedFloor(SceneObject root)
    {
        var projectile = root.Add<SpikedFloorProjectile>();
        projectile.Chunks = [.. Enumerable.Range(0, Chunks).Select(place => Chunk(root, place))];
        projectile.Collider2D = projectile.Chunks[0].Object.Get<Collider>()!;
        return root.Add<SpikedFloorController>(floor =>
        {
            floor.SpawnObjectType = SpawnObjectType.SpikedFloor;
            floor.Projectile = projectile;
        });
    }

    static SpikedFloorChunk Chunk(SceneObject root, int place)
    {
        // Adding 0.5 gives the middle of a chunk: place 0 lies half a chunk inside the left edge,
        // and place 2 lies at x = 0.
        var chunk = root.Child("Chunk", (place + 0.5f) * ChunkWidth - Field.HalfWidth, Height / 2 - 0.08f);
        chunk.Layer = Layers.Projectile;
        chunk.Add<BoxCollider>(box => box.Size = new(ChunkWidth, Height));
        // Each picture is half a chunk wide, so centres a quarter to either side cover the chunk
        // without a gap.
        foreach (float x in new[] { -ChunkWidth / 4, ChunkWidth / 4 })
            chunk.Child("Spikes", x).Add<Image>(Spikes);
        return chunk.Add<SpikedFloorChunk>();
    }

    // The spikes are drawn behind the cannon, which drives past them unharmed.
    static void Spikes(Image image)
    {
        image.Sprite = Sprite.Named("gadget/spikes");
        image.Area = new(ChunkWidth / 2, Height);
        image.SortingLayer = SortingLayers.ExtraCannon;
        image.Order = -1000;
    }
}
