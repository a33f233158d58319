using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Surroundings;

/// <summary>Keeps a few clouds drifting from left to right above this object, also while the game stands still.</summary>
sealed class RandomCloudSpawner : Component
{
    const float SkyHeight = 10;

    public int Count = 5;

    [Given]
    public Template CloudTemplate = null!;

    /// <summary>How far the clouds drift beyond the sides of the field.</summary>
    public float Margin = 3;

    readonly List<SceneObject> clouds = [];

    float Edge => Field.HalfWidth + Margin;

    protected override void OnEnable()
    {
        for (var i = 0; i < Count; i++)
        {
            var cloud = CloudTemplate.CopyObject(Transform);
            clouds.Add(cloud);
            Launch(cloud.Transform, Rng.Look.Range(-Edge, Field.HalfWidth));
        }
    }

    protected override void OnDisable()
    {
        foreach (var cloud in clouds)
            cloud.Destroy();
        clouds.Clear();
    }

    void Launch(Transform cloud, float x)
    {
        cloud.LocalPosition = new(x, Rng.Look.Range(0, SkyHeight), 0);
        cloud.LocalScale = new(Rng.Look.Range(1, 1.5f));
        var seconds = (Edge - x) / Rng.Look.Range(0.3f, 1);
        cloud.MoveXTo(Edge, seconds).Ease(Ease.Linear).OnRealTime().OnComplete(() => Launch(cloud, -Edge));
    }
}
