namespace Tumbrix.Gameplay.Drones;

/// <summary>How a drone looks: the model of its tier, which leans in the direction of flight.</summary>
class BaseDroneView : Component
{
    const float DeadZone = 0.03f;
    const float FullLean = 28;
    const float FullStretch = 0.15f;

    /// <summary>The models, each with the first tier, counted from 0, that uses it.</summary>
    [Given]
    public (int From, SceneObject Model)[] Views = null!;

    /// <summary>The model of the tier that is shown.</summary>
    public SceneObject Model { get; private set; } = null!;

    public void Show() => Object.IsActive = true;

    public void Hide() => Object.IsActive = false;

    public void SetViewId(int tier)
    {
        Model = Array.FindLast(Views, view => view.From <= tier).Model ?? Views[0].Model;
        foreach (var (_, model) in Views)
            model.IsActive = model == Model;
    }

    /// <param name="share">The velocity, divided by the drone's top speed.</param>
    public virtual void SetVelocity(Vector2 share)
    {
        float stretch = FullStretch * Steadied(share.Y);
        Model.Transform.LocalAngle = -FullLean * Steadied(share.X);
        Model.Transform.LocalScale = new(1 - stretch, 1 + stretch, 1);
    }

    /// <param name="isLeft">Whether the drone is to the left of the cannon.</param>
    public virtual void UpdateBlendShape(float distanceToTarget, bool isLeft) { }

    static float Steadied(float value) => Math.Abs(value) < DeadZone ? 0 : Math.Clamp(value, -1, 1);
}
