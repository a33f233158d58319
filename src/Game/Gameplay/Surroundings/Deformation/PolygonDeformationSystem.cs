/*
 * Simulates a grid whose vertices have velocity and are joined by springs. Deform only stores
 * pushes; each Update takes out what they have in common, sums the spring forces, and then moves
 * the vertices other than the corners. If anything moved, the grid is centred again and the
 * collider's points are put back on their spots on the mesh. The vertices are changed in place,
 * and the arrays here are sized once, so the mesh must keep its vertex count and row order.
 */
namespace Tumbrix.Gameplay.Surroundings.Deformation;

/// <summary>Moves the vertices of a grid like masses on springs, and bends a collider with the grid.</summary>
sealed class PolygonDeformationSystem
{
    const float MinExternalForce = 0.001f;
    const float LeastStepSquared = 1e-10f;

    readonly PolygonCollider collider;
    readonly Mesh mesh;
    readonly int perRow;
    readonly int perColumn;
    readonly Vector3[] startVertices;
    readonly Vector3[] velocity;
    /// <summary>
    /// Pushes not yet used up; they carry over from step to step.
    /// </summary>
    readonly Vector3[] externalForces;
    readonly Vector3[] totalForces;
    readonly bool[] isCorner;
    readonly Vector3 startCentre;
    float longerSide;

    public PolygonDeformationSystem(PolygonCollider collider, Mesh mesh, int verticesPerRow, int verticesPerColumn)
    {
        this.collider = collider;
        this.mesh = mesh;
        perRow = verticesPerRow;
        perColumn = verticesPerColumn;
        startVertices = [.. mesh.Vertices];
        velocity = new Vector3[startVertices.Length];
        externalForces = new Vector3[startVertices.Length];
        totalForces = new Vector3[startVertices.Length];
        var (min, max) = Enclose(Vertices[0]);
        startCentre = (min + max) / 2;
        longerSide = Math.Max(max.X - min.X, max.Y - min.Y);
        // Exact comparison works here, because min and max are taken from these same vertices.
        isCorner =
        [
            .. startVertices.Select(vertex => (vertex.X == min.X || vertex.X == max.X) && (vertex.Y == min.Y || vertex.Y == max.Y)),
        ];
    }

    public DeformationParameters Parameters { get; set; } = new();

    /// <summary>The points of the mesh that the points of the collider follow.</summary>
    public SegmentVertex[] SegmentsVertices { get; set; } = [];
    public Vector3[] Vertices => mesh.Vertices;

    /// <summary>Adds a push at a point in the grid's own space. The next steps then move the vertices.</summary>
    public void Deform(Vector2 point, Vector2 direction, float impulse)
    {
        var force = new Vector3(direction * impulse / Parameters.Hardness, 0);
        if (force == Vector3.Zero)
            return;
        // With a longer side of 4, a vertex 1 away reads the curve at 0.25, which gives 0.875 on
        // the default curve.
        for (int i = 0; i < Vertices.Length; i++)
            externalForces[i] +=
                force * Parameters.ForceCurve.At(Vector2.Distance(Vertices[i].XY, point) / longerSide) * Parameters.ForceRatio;
    }

    /// <summary>Moves the grid by one fixed step, scaled by the time scale.</summary>
    public void Update()
    {
        if (Time.Scale == 0)
            return;
        RemoveCommonPush();
        // All springs are summed before any vertex moves, so the result doesn't depend on the
        // order of the vertices.
        PullSprings();
        bool hasMoved = false;
        // The |= operator doesn't short-circuit, so the remaining vertices still move once one
        // has.
        for (int i = 0; i < Vertices.Length; i++)
            hasMoved |= !isCorner[i] && Move(i, Time.Scale);
        if (!hasMoved)
            return;
        // Must come before the collider's points are set, or they would lag behind the shifted
        // grid.
        Recentre();
        for (int i = 0; i < SegmentsVertices.Length; i++)
            collider.Points[i] = SegmentsVertices[i].On(mesh).XY;
    }

    /// <summary>
    /// A push shared by the whole grid would move it rather than dent it. Pushes of 3, 2 and 1 in
    /// one direction become 2, 1 and 0.
    /// </summary>
    void RemoveCommonPush()
    {
        var weakest = externalForces[0];
        foreach (var force in externalForces)
            if (force.LengthSquared() < weakest.LengthSquared())
                weakest = force;
        for (int i = 0; i < externalForces.Length; i++)
            externalForces[i] -= weakest;
    }

    void PullSprings()
    {
        // Cleared even when the springs are off, because Move adds these forces in either case.
        Array.Clear(totalForces);
        if (Parameters.Elasticity <= 0 || Parameters.ElasticityRatio <= 0)
            return;
        // The last row and column serve only as far ends, so no index leaves the grid. With 11
        // vertices in a row, vertex 13 is tied to 14, 24 and 25.
        for (int row = 0; row < perColumn - 1; row++)
        for (int a = row * perRow; a < (row + 1) * perRow - 1; a++)
        {
            Pull(a, a + 1);
            Pull(a, a + perRow);
            Pull(a, a + perRow + 1);
        }
    }

    void Pull(int a, int b)
    {
        var rest = startVertices[b] - startVertices[a];
        // The strain comes from the forces at the two ends, not from how far they have moved.
        float strain = (externalForces[b] - externalForces[a]).Length() - rest.Length();
        float stiffness = Parameters.Elasticity * Parameters.ElasticityCurve.At(strain) * Parameters.ElasticityRatio;
        // Only a change in the offset between the two vertices counts, so shifting both equally
        // causes no force.
        var force = (Vertices[b] - Vertices[a] - rest) * stiffness;
        totalForces[a] += force;
        totalForces[b] -= force;
    }

    bool Move(int i, float scale)
    {
        // At a damping of 0.35 and normal time, a push of 10 acts with 3.5 and leaves 6.5 for
        // later steps. At 1 it is spent at once.
        var push = Parameters.ForceDamping < 1 ? externalForces[i] * scale * Parameters.ForceDamping : externalForces[i];
        externalForces[i] -= push;
        // Shrinking by a share never reaches zero, so a tiny remainder is dropped.
        if (externalForces[i].Length() < MinExternalForce)
            externalForces[i] = Vector3.Zero;
        velocity[i] += (totalForces[i] + push) / Parameters.Mass;
        var step = velocity[i] * scale * ResistanceOf(i);
        Vertices[i] += step;
        // Done after the step, so new velocity acts once in full. At a damping of 1 and normal
        // time, nothing carries over.
        velocity[i] -= velocity[i] * scale * Parameters.Damping;
        return step.LengthSquared() >= LeastStepSquared;
    }

    float ResistanceOf(int i) =>
        Parameters.Resistance
            ? Resistance.GetValue(
                Parameters.ResistanceMethod,
                Vertices[i],
                startVertices[i],
                Vector3.Distance(startVertices[i], startCentre),
                Parameters.ResistanceCurve,
                Parameters.ResistanceRatio
            )
            : 1;

    /// <summary>
    /// Shifts the corners too, although Move leaves them alone. Resistance by distance to the
    /// centre measures from the origin, so it relies on this.
    /// </summary>
    void Recentre()
    {
        var (min, max) = Enclose(Vector3.Zero);
        for (int i = 0; i < Vertices.Length; i++)
            Vertices[i] -= (min + max) / 2;
        longerSide = Math.Max(max.X - min.X, max.Y - min.Y);
    }

    (Vector3 Min, Vector3 Max) Enclose(Vector3 start)
    {
        var (min, max) = (start, start);
        foreach (var vertex in Vertices)
            (min, max) = (Vector3.Min(min, vertex), Vector3.Max(max, vertex));
        return (min, max);
    }
}
