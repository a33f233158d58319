namespace Tumbrix.Ui.Shared.Decorations;

/// <summary>Starts the object's animator at a random point of the clip, so that copies of one animation don't run in step.</summary>
public sealed class AnimatorOffsetRandomizer : Component
{
    protected override void OnEnable()
    {
        if (Object.Get<Animator>() is { } animator)
            animator.Play(animator.Layer(0).Current, Rng.Look.Unit());
    }
}
