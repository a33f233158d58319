namespace Tumbrix.Engine.Tweening;

/// <summary>Calls an action at the end of each cycle, unless the cycle was skipped or played backwards.</summary>
sealed class CallRun : TweenRun
{
    public Action? Action;

    public override void Recycle()
    {
        Action = null;
        Tweens.Return(this);
    }

    protected override void Show(double time, bool loud, int laps)
    {
        if (loud && time == End)
            Guard.Run(Action);
    }
}
