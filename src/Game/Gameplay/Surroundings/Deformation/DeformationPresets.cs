namespace Tumbrix.Gameplay.Surroundings.Deformation;

/// <summary>The materials that deformable things can be made of.</summary>
[Templates]
public static class DeformationPresets
{
    internal const string PresetsFilename = "DeformationPresets";
    public const string Lava = "lava";

    internal static DeformationParameters? Find(string? guid) =>
        guid is null ? null : Assets.Get<List<DeformationParameters>>(PresetsFilename)?.Find(preset => preset.GUID == guid);

    [Address(PresetsFilename)]
    public static List<DeformationParameters> Presets() =>
        [
            new()
            {
                Name = "Lava",
                GUID = Lava,
                // Weak pushes count about double. Strong ones count less, so that the largest ball doesn't tear the lava.
                ImpulseCurve = Curve.Linear((8, 2.2f), (50, 1), (250, 0.35f)),
                ForceDamping = 0.35f,
                ForceCurve = Curve.Smooth((0, 1), (0.09f, 0)),
                Elasticity = 1.1f,
                Damping = 0.09f,
            },
        ];
}
