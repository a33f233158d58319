namespace Tumbrix.Gameplay.Surroundings.Ornaments;

/// <summary>Shrinks its object when it is created, more on a wide screen than on a narrow one. Ratios are height over width.</summary>
[Unused("no scenery has one")]
sealed class AspectRatioScaler : Component
{
    public float StartScale = 1;
    public float MaxScale = 0.7f;
    public float StartAspectRatio = 2.167939f;
    public float MaxAspectRatio = 16 / 9f;

    protected override void OnCreate() =>
        Transform.LocalScale *= Mathf.Lerp(
            StartScale,
            MaxScale,
            Mathf.InverseLerp(StartAspectRatio, MaxAspectRatio, Screen.Size.Y / Screen.Size.X)
        );
}
