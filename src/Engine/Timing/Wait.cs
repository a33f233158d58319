using System.Runtime.CompilerServices;

namespace Tumbrix.Engine.Timing;

/// <summary>What a routine yields or an async method awaits. All but <see cref="EndOfFrame"/> last at least until the next frame.</summary>
public readonly struct Wait
{
    readonly Kind kind;
    readonly double seconds;
    readonly object? subject;

    Wait(Kind kind, double seconds = 0, object? subject = null)
    {
        this.kind = kind;
        this.seconds = seconds;
        this.subject = subject;
    }

    enum Kind
    {
        Frame,
        EndOfFrame,
        Seconds,
        RealSeconds,
        Until,
        Task,
    }

    public static Wait Frame => default;
    public static Wait EndOfFrame => new(Kind.EndOfFrame);

    internal bool IsEndOfFrame => kind == Kind.EndOfFrame;

    public static Wait Seconds(float seconds) => new(Kind.Seconds, seconds);

    public static Wait RealSeconds(float seconds) => new(Kind.RealSeconds, seconds);

    public static Wait Until(Func<bool> test) => new(Kind.Until, subject: test);

    /// <summary>Waits until the task has ended, whether it succeeded or not.</summary>
    public static Wait For(Task task) => new(Kind.Task, subject: task);

    /// <summary>Cancelling the token ends the task later in the frame or in the next one, not at once.</summary>
    public Task AsTask(CancellationToken token = default) => Awaits.Add(this, token);

    public TaskAwaiter GetAwaiter() => AsTask().GetAwaiter();

    internal bool IsOver(in Moment since) =>
        Time.Frame > since.Frame
        && kind switch
        {
            Kind.Seconds => Time.Now + Time.Slack >= since.Now + seconds,
            Kind.RealSeconds => Time.RealNow + Time.Slack >= since.RealNow + seconds,
            Kind.Until => ((Func<bool>)subject!)(),
            Kind.Task => ((Task)subject!).IsCompleted,
            _ => true,
        };

    /// <summary>When a wait began.</summary>
    internal readonly record struct Moment(int Frame, double Now, double RealNow)
    {
        public static Moment Present => new(Time.Frame, Time.Now, Time.RealNow);
    }
}
