namespace Tumbrix.Gameplay.Surroundings.Ornaments;

/// <summary>Each time it is switched on, shows one of two sets of objects by chance.</summary>
[Unused("no scenery has one")]
sealed class ObjectRandomActivator : Component
{
    /// <summary>The chance that <see cref="Targets"/> are the ones shown.</summary>
    public float Chance = 0.5f;
    public List<SceneObject> Targets = [];
    public List<SceneObject> DisableTarget = [];

    protected override void OnEnable()
    {
        bool showsTargets = Rng.Look.Unit() < Chance;
        Targets.ForEach(target => target.IsActive = showsTargets);
        DisableTarget.ForEach(target => target.IsActive = !showsTargets);
    }
}
