namespace Tumbrix.Gameplay.Surroundings.Deformation;

/// <summary>How soft a deformable thing is, and how it springs back.</summary>
public sealed class DeformationParameters
{
    public const float MinHardness = 0.0001f;
    public const float MinMass = 0.0001f;
    public const float MinImpulseRatio = 0;
    public const float MinForceDamping = 0.0001f;
    public const float MaxForceDamping = 1;
    public const float MinForceRatio = 0.0001f;
    public const float MinElasticityRatio = 0;
    public const float MinDamping = 0.0001f;
    public const float MaxDamping = 1;
    public const float MinResistanceRatio = 0;

    public string? Name;

    /// <summary>Names the preset that takes the place of these values.</summary>
    public string? GUID;
    public float Mass = 10;

    /// <summary>Every impulse is divided by this.</summary>
    public float Hardness = 30;

    /// <summary>Multiplies an impulse, depending on its strength.</summary>
    public Curve ImpulseCurve = Curve.Constant(1);
    public float ImpulseRatio = 1;

    /// <summary>The share of the remaining push that acts in each step.</summary>
    public float ForceDamping = 1;

    /// <summary>How a push weakens with the distance. A distance of 1 is the length of the object's longer side.</summary>
    public Curve ForceCurve = Curve.Linear((0, 1), (1, 0.5f));
    public float ForceRatio = 1;

    /// <summary>The stiffness of the springs between the vertices. At 0, a dent stays.</summary>
    public float Elasticity;

    /// <summary>The share of its velocity that a vertex loses in each step.</summary>
    public float Damping = 1;
    public Curve ElasticityCurve = Curve.Constant(1);
    public float ElasticityRatio = 1;

    /// <summary>Whether each step of a vertex is scaled by its resistance.</summary>
    public bool Resistance;
    public ResistanceType ResistanceMethod;
    public Curve ResistanceCurve = Curve.Linear((0.5f, 0), (1, 1));
    public float ResistanceRatio = 1;

    /// <summary>The copy shares the curves.</summary>
    internal DeformationParameters Clone() => (DeformationParameters)MemberwiseClone();
}
