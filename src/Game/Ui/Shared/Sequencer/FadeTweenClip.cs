namespace Tumbrix.Ui.Shared.Sequencer;

/// <summary>Fades one renderer, or a group with all that it holds.</summary>
[Unused("no sequence has one")]
sealed class FadeTweenClip : TweenClip
{
    public float Start = 1;
    public float Finish;

    readonly Func<float, float, Tween> fadeTo;

    public FadeTweenClip(Renderer target) => fadeTo = target.FadeTo;

    public FadeTweenClip(CanvasGroup target) => fadeTo = target.FadeTo;

    protected override Tween CreateTween(SceneObject host) => fadeTo(Finish, Duration).From(Start);
}
