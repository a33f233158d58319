namespace Tumbrix.Gameplay.Surroundings.Deformation;

/// <summary>What a vertex's resistance depends on.</summary>
public enum ResistanceType
{
    DistanceToCenter = 0,
    DistanceToStartPosition = 1,
}

/// <summary>Calculates the factor by which a vertex's next step is multiplied.</summary>
static class Resistance
{
    public static float GetValue(
        ResistanceType type,
        Vector3 vertex,
        Vector3 startVertex,
        float startMagnitude,
        Curve curve,
        float ratio
    ) =>
        type switch
        {
            ResistanceType.DistanceToCenter => curve.At(vertex.Length() - startMagnitude) * ratio,
            ResistanceType.DistanceToStartPosition => curve.At((vertex - startVertex).Length()) * ratio,
            _ => 1,
        };
}
