namespace Tumbrix.Engine.Animation;

/// <summary>Plays through a clip and raises each event on the way, however long the steps are.</summary>
sealed class Playhead(Action<ClipEvent> raise)
{
    const float Slack = 1e-4f;

    int nextEvent;
    int interruptions;

    public AnimationClip Clip { get; private set; } = new();
    public float Time { get; private set; }
    public bool IsAtEnd => !Clip.IsLooping && Time >= Clip.Length && nextEvent >= Clip.Events.Count;

    /// <summary>Jumps to a time in a clip. Events up to that time count as passed; at time 0, none do.</summary>
    public void Jump(AnimationClip clip, float time)
    {
        Clip = clip;
        Time = Math.Clamp(time, 0, clip.Length);
        nextEvent = 0;
        while (Time > 0 && nextEvent < clip.Events.Count && clip.Events[nextEvent].Time <= Time + Slack)
            nextEvent++;
        Interrupt();
    }

    /// <summary>Makes <see cref="Advance"/> stop at the event that it is raising.</summary>
    public void Interrupt() => interruptions++;

    /// <returns>False when a listener has interrupted the step.</returns>
    public bool Advance(float seconds)
    {
        var before = interruptions;
        var to = Time + seconds;
        while (true)
        {
            while (nextEvent < Clip.Events.Count && Clip.Events[nextEvent].Time <= to + Slack)
            {
                var due = Clip.Events[nextEvent++];
                Time = due.Time;
                raise(due);
                if (interruptions != before)
                    return false;
            }
            var isOver = to + Slack >= Clip.Length;
            Time = isOver ? Clip.Length : Math.Max(to, 0);
            if (!isOver || !Clip.IsLooping || Clip.Length <= Slack)
                return true;
            to = to - Clip.Length;
            nextEvent = 0;
        }
    }
}
