namespace Tumbrix.Ui.Shared.Sequencer;

/// <summary>
/// An animation made of groups of clips. The groups play one after another, and the clips of a group play together. Playing an
/// animation that has ended builds it again, so that changes to its clips take effect.
/// </summary>
public sealed class UniTweener : Component
{
    public List<TweenClip[]> Groups = [];
    public AutoCommands Autoplay = new();
    public float Delay;
    public bool OnRealTime;

    /// <summary>Raised when the animation begins, or goes on after a pause.</summary>
    internal event Action? OnPlay;

    /// <summary>Raised when the delay is over, but only once for each build of the animation.</summary>
    internal event Action? OnStarted;
    internal event Action? OnPause;
    internal event Action? OnRewind;
    internal event Action? OnComplete;
    internal event Action? OnKill;

    /// <summary>Until the animation is built, this is a sequence that has ended.</summary>
    internal Sequence Sequence { get; private set; }
    internal bool IsPlaying => Sequence.IsPlaying;
    public bool IsBackwards => Sequence.IsBackwards;
    internal float Duration => Sequence.Duration;
    public Wait WaitForCompletion => Sequence.Done;
    IEnumerable<TweenClip> Clips => Groups.SelectMany(group => group);

    /// <summary>From 0 to 1, but always 0 for an animation that loops for ever.</summary>
    internal float Progress
    {
        get => Duration > 0 ? Sequence.Elapsed / Duration : 0;
        set => Sequence.GoTo(float.IsFinite(Duration) ? Duration * value : 0);
    }

    /// <summary>The speed of the current animation. After the next build it is back to normal.</summary>
    internal float TimeScale
    {
        get => Sequence.TimeScale;
        set => ((Tween)Sequence).TimeScale = value;
    }

    /// <summary>Adds a group, which plays after those before it.</summary>
    internal UniTweener Then(params TweenClip[] together)
    {
        Groups.Add(together);
        return this;
    }

    /// <summary>Finds a clip. Changes to it take effect when the animation is built the next time.</summary>
    internal TweenClip? GetTweenSetupById(string id) => GetTweensSetupById(id).FirstOrDefault();

    internal IEnumerable<TweenClip> GetTweensSetupById(string id) => Clips.Where(clip => clip.ClipId == id);

    internal void Play() => Run(sequence => sequence.Play(), whenEmpty: OnComplete);

    public void Restart() => Run(sequence => sequence.Restart(), whenEmpty: OnComplete);

    internal void PlayForward() => Run(sequence => sequence.PlayForward(), whenEmpty: OnComplete);

    /// <summary>Plays backwards from the end, wherever the animation is now.</summary>
    internal void PlayBackwards() =>
        Run(
            sequence =>
            {
                Progress = 1;
                sequence.PlayBackwards();
            },
            whenEmpty: OnRewind
        );

    public void Pause()
    {
        if (!IsPlaying)
            return;
        Sequence.Pause();
        Guard.Raise(OnPause);
    }

    public void Rewind() => Built().Rewind();

    internal void Complete() => Built().Complete();

    public void Kill() => Sequence.Kill();

    protected override void OnCreate() => Autoplay.Created?.Invoke(this);

    protected override void OnEnable() => Autoplay.Enabled?.Invoke(this);

    protected override void OnStart() => Autoplay.Started?.Invoke(this);

    protected override void OnDisable() => Autoplay.Disabled?.Invoke(this);

    protected override void OnDestroy()
    {
        Autoplay.Destroyed?.Invoke(this);
        Kill();
    }

    void Run(Action<Sequence> command, Action? whenEmpty)
    {
        bool wasPlaying = IsPlaying;
        if (Built().Duration == 0)
        {
            Kill();
            Guard.Raise(whenEmpty);
            return;
        }
        command(Sequence);
        if (!wasPlaying)
            Guard.Raise(OnPlay);
    }

    Sequence Built()
    {
        if (Sequence.IsActive)
            return Sequence;
        var whole = Tween.Sequence();
        foreach (var group in Groups)
        {
            whole.AppendInterval(0);
            foreach (var clip in group.Where(clip => !clip.Mute))
                whole.Join(clip.Create(Object));
        }
        whole.Pause();
        return Sequence = whole
            .Delay(Delay)
            .OnRealTime(OnRealTime)
            .TiedTo(Object)
            .OnStart(() => Guard.Raise(OnStarted))
            .OnRewind(() => Guard.Raise(OnRewind))
            .OnComplete(() => Guard.Raise(OnComplete))
            .OnKill(() => Guard.Raise(OnKill));
    }
}

/// <summary>What a tweener does by itself when it is created, enabled and so on: <c>new(Enabled: it => it.Restart())</c>.</summary>
public sealed record AutoCommands(
    Action<UniTweener>? Created = null,
    Action<UniTweener>? Started = null,
    Action<UniTweener>? Enabled = null,
    Action<UniTweener>? Disabled = null,
    Action<UniTweener>? Destroyed = null
);
