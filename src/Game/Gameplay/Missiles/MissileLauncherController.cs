namespace Tumbrix.Gameplay.Missiles;

/// <summary>A launcher that circles the cannon, in front of it for one half of the way and behind it for the other.</summary>
public sealed class MissileLauncherController : Component
{
    const int SpriteOrderFront = 100;
    const int SpriteOrderBack = -100;
    const float LoopSeconds = 2;
    const float YMoveBase = -0.15f;
    const float YMoveAmplitude = 0.1f;
    const float ZMove = -1;
    const float ScaleBase = 1.5f;
    const float ScaleAmplitude = 0.25f;

    /// <summary>With at least this many common and extra missiles, their launchers are golden.</summary>
    const int GoldenFrom = 3;

    [Given]
    public Image SpriteRenderer = null!;

    float xMoveAmplitude = 0.5f;
    float additionalRadius;
    float progress;

    internal MissileType MissileType { get; private set; }

    public void Refresh(MissileType type, int index, int commonAndExtraMissilesCount, int totalMissileLauncherCount)
    {
        MissileType = type;
        progress = totalMissileLauncherCount == 0 ? 0 : (float)index / totalMissileLauncherCount;
        // A ring of more than six launchers is wider.
        additionalRadius = Mathf.Clamp01((totalMissileLauncherCount - 6) / 12f);
        if (type is MissileType.Common or MissileType.Extra)
            type = commonAndExtraMissilesCount < GoldenFrom ? MissileType.Common : MissileType.Extra;
        SpriteRenderer.Sprite = MissileTemplates.SpriteOf(type);
        Place();
    }

    public void SetRadius(float value) => xMoveAmplitude = value;

    protected override void OnUpdate()
    {
        progress = Mathf.Repeat(progress + Time.Delta / LoopSeconds, 1);
        Place();
    }

    void Place()
    {
        var (nearness, side) = MathF.SinCos(progress * MathF.Tau);
        Transform.LocalPosition = new((xMoveAmplitude + additionalRadius) * side, YMoveBase - YMoveAmplitude * nearness, ZMove);
        Transform.LocalScale = new(ScaleBase + ScaleAmplitude * nearness);
        SpriteRenderer.Order = progress < 0.5f ? SpriteOrderFront : SpriteOrderBack;
    }
}
