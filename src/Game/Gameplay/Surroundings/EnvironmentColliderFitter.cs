namespace Tumbrix.Gameplay.Surroundings;

/// <summary>Keeps the ceiling, off which some bullets bounce, at the top of the view.</summary>
public sealed class EnvironmentColliderFitter : Component
{
    /// <summary>How far a wall's object stands behind the face that bullets hit.</summary>
    internal const float FaceDistance = 0.5f;

    [Given]
    public Collider TopCollider2D = null!;

    [Given]
    public Collider BottomCollider2D = null!;

    [Inject]
    readonly Camera mainCamera = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    protected override void OnStart() => signalHub.Get<CameraMoveSignal>().AddListener(UpdateTopColliderPosition, this);

    void UpdateTopColliderPosition(Vector3 cameraPosition)
    {
        var top = TopCollider2D.Transform;
        top.Position = top.Position with { Y = cameraPosition.Y + mainCamera.Size + FaceDistance };
    }
}
