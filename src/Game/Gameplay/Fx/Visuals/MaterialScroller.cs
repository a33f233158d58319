namespace Tumbrix.Gameplay.Fx.Visuals;

/// <summary>Slides the tiles of this object's image: steadily, and further as the object moves sideways.</summary>
[Unused("no effect has one")]
sealed class MaterialScroller : Component
{
    /// <summary>In tiles per second of game time.</summary>
    public Vector2 ScrollSpeed;

    /// <summary>Tiles for each unit that the object moves sideways.</summary>
    public float TilesPerUnit;

    protected override void OnUpdate() =>
        Object.Get<Image>()?.TileOffset = ScrollSpeed * (float)Time.Now + new Vector2(Transform.Position.X * TilesPerUnit, 0);
}
