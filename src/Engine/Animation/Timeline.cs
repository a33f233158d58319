namespace Tumbrix.Engine.Animation;

/// <summary>A cut scene: clips placed on named tracks, events and markers, all on one clock that can be paused and set.</summary>
public sealed class Timeline : ClipPlayer
{
    // Sorted by start time.
    readonly List<(string Track, float Start, AnimationClip Clip)> placed = [];
    readonly List<(string Name, float Time)> markers = [];
    readonly HashSet<string> muted = [];
    readonly AnimationClip whole = new();
    readonly Playhead playhead;
    bool isUnderWay;

    public Timeline()
    {
        playhead = new Playhead(RaiseUnlessMuted);
        playhead.Jump(whole, 0);
    }

    /// <summary>Raised when the timeline reaches its end, and by <see cref="Stop"/> if the timeline was playing or paused.</summary>
    public event Action? Stopped;

    public bool IsPlaying { get; private set; }
    public float Duration => whole.Length;

    /// <summary>The current time. Setting it raises no events: those before the new time are skipped.</summary>
    public float Time
    {
        get => playhead.Time;
        set => playhead.Jump(whole, value);
    }

    /// <summary>
    /// Places a clip on a track; the clip must not be changed afterwards. It shows its first pose before its start and, unless it loops,
    /// its last pose after its end.
    /// </summary>
    public Timeline Add(string track, AnimationClip clip, float at = 0)
    {
        placed.Insert(placed.FindLastIndex(other => other.Start <= at) + 1, (track, at, clip));
        foreach (var clipEvent in clip.Events)
            whole.Add(new ClipEvent(at + clipEvent.Time, clipEvent.Name, track));
        whole.Length = Math.Max(whole.Length, at + clip.Length);
        return this;
    }

    public Timeline Event(float time, string name)
    {
        whole.Event(time, name);
        return this;
    }

    /// <summary>Names a time, for <see cref="Markers"/>. Several times may share a name.</summary>
    public Timeline Mark(float time, string name)
    {
        markers.Add((name, time));
        return this;
    }

    public IEnumerable<float> Markers(string name) => markers.Where(marker => marker.Name == name).Select(marker => marker.Time);

    public void Mute(string track, bool on = true) => _ = on ? muted.Add(track) : muted.Remove(track);

    /// <summary>Plays on from <see cref="Time"/>, or from the start if the timeline has ended.</summary>
    public void Play()
    {
        if (IsPlaying)
            return;
        if (playhead.IsAtEnd && !isUnderWay)
            Time = 0;
        IsPlaying = isUnderWay = true;
        Evaluate();
    }

    public void Pause()
    {
        IsPlaying = false;
        playhead.Interrupt();
    }

    /// <summary>Stops and sets the time to 0. The picture stays as it is.</summary>
    public void Stop()
    {
        Time = 0;
        End();
    }

    /// <summary>Shows the poses at the current <see cref="Time"/>.</summary>
    public void Evaluate()
    {
        // Clips that have not begun are shown first, so that a clip under way wins over a later clip that sets the same value.
        for (var i = placed.Count - 1; i >= 0 && placed[i].Start > Time; i--)
            Show(placed[i]);
        for (var i = 0; i < placed.Count && placed[i].Start <= Time; i++)
            Show(placed[i]);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Stop();
    }

    private protected override void Step(float seconds)
    {
        if (!IsPlaying || seconds <= 0)
            return;
        var isOver = playhead.Advance(seconds) && playhead.IsAtEnd;
        if (isUnderWay)
            Evaluate();
        if (isOver)
            End();
    }

    void Show((string Track, float Start, AnimationClip Clip) entry)
    {
        if (muted.Contains(entry.Track))
            return;
        var clip = entry.Clip;
        var time = Time - entry.Start;
        clip.Blend(clip.IsLooping && clip.Length > 0 ? time % clip.Length : Math.Min(time, clip.Length), 1);
        clip.Flush();
    }

    void RaiseUnlessMuted(ClipEvent due)
    {
        if (due.Track != null && muted.Contains(due.Track))
            return;
        Evaluate();
        Raise(due.Name);
    }

    void End()
    {
        var wasUnderWay = isUnderWay;
        IsPlaying = isUnderWay = false;
        if (wasUnderWay)
            Guard.Raise(Stopped);
    }
}
