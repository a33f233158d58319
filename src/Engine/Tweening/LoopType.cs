namespace Tumbrix.Engine.Tweening;

/// <summary>How a tween goes on after a cycle: from the start, back the way it came, or further by the same amount.</summary>
public enum LoopType
{
    Restart,
    YoYo,
    Incremental,
}
