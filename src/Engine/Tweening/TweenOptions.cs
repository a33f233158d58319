/*
 * TweenRun.Reset assigns new TweenOptions(), so a pooled run starts from these defaults without
 * old callbacks or references; default(TweenOptions) would skip the initializers and leave Cycles
 * and TimeScale at 0.
 */
namespace Tumbrix.Engine.Tweening;

/// <summary>The settings of a tween, with their defaults.</summary>
struct TweenOptions()
{
    public Ease Ease = Ease.OutQuad;
    public float? EaseStrength;
    public Curve? Curve;
    public double Delay;
    public double Cycles = 1;
    public LoopType LoopType;
    public float TimeScale = 1;
    public bool OnRealTime;
    public bool IsLate;
    public bool IsKept;
    public object? Target;
    public object? Tag;
    public SceneObject? Owner;
    public Action? OnStart;
    public Action? OnLoop;
    public Action? OnRewind;
    public Action? OnComplete;
    public Action? OnKill;
}
