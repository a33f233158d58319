namespace Tumbrix.Engine.Animation;

/// <summary>One state machine of an <see cref="Animator"/>. Its first state is the entry state.</summary>
public sealed class AnimatorLayer
{
    readonly Playhead playhead;
    readonly OrderedDictionary<string, (AnimationClip Clip, string? Next)> states = [];
    readonly List<(string? From, string To, string? Trigger, Func<bool>? Test)> transitions = [];

    internal AnimatorLayer(Animator animator)
    {
        playhead = new Playhead(due => animator.Raise(due.Name));
    }

    /// <summary>How much this layer overrides the layers before it, 0 to 1.</summary>
    public float Weight { get; set; } = 1;
    public string Current { get; private set; } = "";

    /// <summary>How far the state's clip has played, 0 to 1.</summary>
    public float Progress => playhead.Clip.Length > 0 ? playhead.Time / playhead.Clip.Length : 1;

    internal IEnumerable<string> EventNames => playhead.Clip.Events.Select(each => each.Name);

    /// <summary>
    /// Adds a state. A trigger of the same name leads to it from anywhere, unless <see cref="OnTrigger"/> says otherwise.
    /// </summary>
    /// <param name="then">The state that follows when the clip is over.</param>
    public AnimatorLayer State(string name, AnimationClip? clip = null, string? then = null)
    {
        states[name] = (clip ?? new AnimationClip(), then);
        if (states.Count == 1)
            Play(name, 0);
        return this;
    }

    /// <summary>Adds a transition that uses up a trigger. A null <paramref name="from"/> means any state.</summary>
    public AnimatorLayer OnTrigger(string trigger, string to, string? from = null)
    {
        transitions.Add((from, to, trigger, null));
        return this;
    }

    /// <summary>Adds a transition that is taken when the test returns true. A null <paramref name="from"/> means any other state.</summary>
    public AnimatorLayer When(Func<bool> test, string to, string? from = null)
    {
        transitions.Add((from, to, null, test));
        return this;
    }

    internal bool Play(string name, float progress)
    {
        if (!states.TryGetValue(name, out var state))
            return false;
        Current = name;
        playhead.Jump(state.Clip, progress * state.Clip.Length);
        return true;
    }

    internal void ReturnToEntry()
    {
        if (states.Count > 0)
            Play(states.GetAt(0).Key, 0);
    }

    /// <summary>Takes the first transition whose condition is met, and returns the trigger that it used, if any.</summary>
    internal string? Switch(List<string> triggers)
    {
        foreach (var (from, to, trigger, test) in transitions)
        {
            if ((from ?? Current) != Current)
                continue;
            if ((trigger != null ? triggers.Contains(trigger) : to != Current && test!()) && Play(to, 0))
                return trigger;
        }
        foreach (var trigger in triggers)
        {
            if (!HasTransitionOn(trigger) && Play(trigger, 0))
                return trigger;
        }
        return null;
    }

    internal void Advance(float seconds)
    {
        if (states.Count == 0 || !playhead.Advance(seconds) || !playhead.IsAtEnd || states[Current].Next is not { } next)
            return;
        // The next clip might not set the same values, so the last pose of this clip is applied first.
        Blend();
        Flush();
        Play(next, 0);
    }

    internal void Blend() => playhead.Clip.Blend(playhead.Time, Math.Clamp(Weight, 0, 1));

    internal void Flush() => playhead.Clip.Flush();

    bool HasTransitionOn(string trigger)
    {
        foreach (var transition in transitions)
        {
            if (transition.Trigger == trigger)
                return true;
        }
        return false;
    }
}
