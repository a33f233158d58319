namespace Tumbrix.Gameplay.Surroundings.Ornaments;

/// <summary>Shows one of two sets of objects, chosen at random each time the component is switched on.</summary>
[Unused("no scenery has one")]
sealed class ObjectRandomActivator : Component
{
    /// <summary>The chance that <see cref="Targets"/> are shown.</summary>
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
