namespace Tumbrix.Engine.Interface;

/// <summary>A value from 0 to 1 that follows the finger across the width of its box.</summary>
public sealed class Slidable : Component
{
    /// <summary>The distance from the sides of the box to the points for the values 0 and 1.</summary>
    public float Margin;

    public event Action<float>? Changed;

    public event Action? Released;

    public float Value { get; private set; }

    /// <summary>Sets the value without telling any listener.</summary>
    public void SetQuietly(float value) => Value = Math.Clamp(value, 0, 1);

    protected override void OnCreate() => Object.Box.TakesInput = true;

    protected override void OnPress() => FollowFinger();

    protected override void OnDrag(Vector2 by) => FollowFinger();

    protected override void OnRelease() => Guard.Raise(Released);

    void FollowFinger()
    {
        var box = Object.Box;
        float value = Math.Clamp((box.FromScreen(Input.Position).X - box.Rect.Min.X - Margin) / (box.Rect.Width - 2 * Margin), 0, 1);
        if (value == Value || float.IsNaN(value))
            return;
        Value = value;
        Guard.Raise(Changed, value);
    }
}
