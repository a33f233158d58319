namespace Tumbrix.Gameplay.Surroundings;

/// <summary>Lets a shark's fin show up now and then, each time somewhere else.</summary>
sealed class SharkAnimationComponent : Component
{
    const float ShownSeconds = 3.5f;

    [Given]
    public SceneObject Shark = null!;
    public float Scale = 0.8f;

    // The routine starts whenever the river is shown, because hiding the river ends it.
    protected override void OnEnable() => Start(Lurk());

    protected override void OnDisable() => StopAll();

    IEnumerator<Wait> Lurk()
    {
        while (true)
        {
            Shark.IsActive = false;
            yield return Wait.Seconds(Rng.Look.Range(2f, 5f));
            Shark.Transform.Position = new(Rng.Look.Range(-3f, 3f), Shark.Transform.Position.Y, 0);
            Shark.Transform.LocalScale = new(Rng.Look.Range(0, 2) == 0 ? -Scale : Scale, Scale, Scale);
            Shark.IsActive = true;
            yield return Wait.Seconds(ShownSeconds);
        }
    }
}
