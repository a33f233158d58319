namespace Tumbrix.Engine.Interface;

/// <summary>Fades its object and everything below, and decides whether they take input.</summary>
public sealed class CanvasGroup : DrawingScope
{
    public float Alpha = 1;

    /// <summary>When false, this object and everything below it still stop presses, but don't react to them.</summary>
    public bool IsInteractable = true;

    /// <summary>When false, presses pass through to what lies behind.</summary>
    public bool TakesInput = true;

    public override float Opacity => Alpha;

    /// <summary>Combines the canvas groups of an object and of its ancestors.</summary>
    public static (float Alpha, bool IsInteractable, bool TakesInput) Over(SceneObject target)
    {
        var alpha = 1f;
        var isInteractable = true;
        var takesInput = true;
        for (var at = target.Transform; at is not null; at = at.Parent)
        {
            if (at.Object.Get<CanvasGroup>() is not { IsEnabled: true } group)
                continue;
            alpha *= group.Alpha;
            isInteractable &= group.IsInteractable;
            takesInput &= group.TakesInput;
        }
        return (alpha, isInteractable, takesInput);
    }
}
