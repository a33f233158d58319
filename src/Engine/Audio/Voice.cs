namespace Tumbrix.Engine.Audio;

/// <summary>One playing sound. It measures its own playing time, so it lasts just as long without a sound card.</summary>
public sealed class Voice
{
    readonly float length;
    readonly SoundChannel? channel;
    float played;

    internal Voice(string clip, float length, bool isLooping, SoundChannel? channel)
    {
        Clip = clip;
        this.length = length;
        IsLooping = isLooping;
        this.channel = channel;
    }

    public string Clip { get; }
    public bool IsLooping { get; }

    /// <summary>True until the sound has ended or was stopped, also while it is paused.</summary>
    public bool IsPlaying { get; private set; } = true;

    public float Volume
    {
        get;
        set => Change(ref field, Mathf.Clamp01(value));
    } = 1;

    /// <summary>Multiplies the playing speed and the frequency of the sound.</summary>
    public float Pitch
    {
        get;
        set => Change(ref field, Math.Max(value, 0));
    } = 1;

    public bool IsPaused
    {
        get;
        set => Change(ref field, value);
    }

    public void Stop()
    {
        if (IsPlaying)
            channel?.Dispose();
        IsPlaying = false;
    }

    internal void Step()
    {
        if (!IsPlaying || IsPaused)
            return;
        // The played time includes the frame in which the sound started, although nothing was heard in it. To make up for that, the sound
        // ends one frame later.
        if (!IsLooping && played >= length)
        {
            Stop();
            return;
        }
        played += Time.RealDelta * Pitch;
        channel?.Feed();
    }

    internal void Refresh()
    {
        if (IsPlaying)
            channel?.Set(Volume, Pitch, IsPaused || App.IsPaused);
    }

    void Change<T>(ref T setting, T value)
    {
        setting = value;
        Refresh();
    }
}
