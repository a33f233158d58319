using Tumbrix.Gameplay.Weapons.Looks;

namespace Tumbrix.Gameplay.Weapons.CannonSkins;

/// <summary>One half of a cannon skin: its body or its wheels.</summary>
abstract class SkinHolder : Component
{
    /// <summary>The parts that are hidden while the cannon lies in pieces.</summary>
    public SceneObject[] ExplodeDisabledParts = [];

    public List<Image> SpriteRenderers = [];
    public Sprite? DefaultSprite;
    public Sprite? SatelliteSprite;

    public abstract void SetSprite(bool isSatellite);
}

/// <summary>The body of a cannon skin.</summary>
sealed class DefaultSkinHolder : SkinHolder
{
    [Given]
    public Image SpriteRenderer = null!;

    /// <summary>The body's vertical position on a satellite cannon.</summary>
    public float SatellitePosY = 0.65f;

    public override void SetSprite(bool isSatellite) => SpriteRenderer.Sprite = isSatellite ? SatelliteSprite : DefaultSprite;
}

/// <summary>The wheels of a cannon skin, or its track.</summary>
sealed class DefaultWheelsHolder : SkinHolder
{
    public List<WheelView> WheelViews = [];
    public TrackView? TrackView;

    public bool IsTrack => TrackView is not null;

    public override void SetSprite(bool isSatellite) =>
        SpriteRenderers.ForEach(wheel => wheel.Sprite = isSatellite ? SatelliteSprite : DefaultSprite);
}
