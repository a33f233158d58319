using Microsoft.Xna.Framework.Audio;

namespace Tumbrix.Engine.Audio;

/// <summary>Plays a <see cref="Voice"/> on the sound card: a short clip as a whole, and a streamed clip piece by piece.</summary>
sealed class SoundChannel : IDisposable
{
    // Half a second is queued, so that a slow frame doesn't interrupt the sound.
    const int QueuedPieces = 5;
    const float PieceSeconds = 0.1f;

    static readonly Dictionary<SoundClip, SoundEffect> effects = [];

    readonly SoundEffectInstance channel;
    readonly SoundClip clip;
    readonly bool isLooping;
    readonly float[] samples = [];
    readonly byte[] pcm = [];
    NVorbis.VorbisReader? stream;

    public SoundChannel(SoundClip clip, bool isLooping)
    {
        this.clip = clip;
        this.isLooping = isLooping;
        if (clip.IsStreamed)
        {
            channel = new DynamicSoundEffectInstance(clip.Rate, (AudioChannels)clip.Channels);
            stream = clip.Interrupted ?? clip.OpenReader();
            clip.Interrupted = null;
            samples = new float[(int)(clip.Rate * PieceSeconds) * clip.Channels];
            pcm = new byte[2 * samples.Length];
            Feed(fadeIn: Position > 0);
            return;
        }
        if (!effects.TryGetValue(clip, out var effect))
            effects[clip] = effect = new SoundEffect(clip.Decode(), clip.Rate, (AudioChannels)clip.Channels);
        channel = effect.CreateInstance();
        channel.IsLooped = isLooping && !clip.IsBeep;
    }

    /// <summary>The sample up to which a streamed clip has been read.</summary>
    public long Position => stream?.SamplePosition ?? 0;

    /// <summary>Throws if there is no sound card.</summary>
    public static void Open()
    {
        Alsa.Hush();
        SoundEffect.Initialize();
        // Without a card only the first Initialize throws; creating a channel always does.
        new DynamicSoundEffectInstance(44100, AudioChannels.Mono).Dispose();
    }

    /// <summary>Removes the played pieces from the queues of all streams.</summary>
    public static void Collect() => Microsoft.Xna.Framework.FrameworkDispatcher.Update();

    public static void Forget()
    {
        foreach (var effect in effects.Values)
            effect.Dispose();
        effects.Clear();
    }

    public void Set(float volume, float pitch, bool isPaused)
    {
        channel.Volume = Mathf.Clamp01(volume);
        channel.Pitch = Math.Clamp(MathF.Log2(pitch), -4, 4);
        if (isPaused)
            channel.Pause();
        else if (channel.State == SoundState.Paused)
            channel.Resume();
    }

    public void Start()
    {
        try
        {
            channel.Play();
        }
        catch (InstancePlayLimitException)
        {
            // With every channel busy, one more sound would not be heard anyway.
        }
    }

    /// <summary>Queues the next piece of a streamed clip if there is room for it.</summary>
    public void Feed(bool fadeIn = false)
    {
        if (stream is not null && channel is DynamicSoundEffectInstance { PendingBufferCount: < QueuedPieces } queue)
        {
            int count = ReadPiece(stream);
            // A stream that begins in the middle of a wave would click.
            for (int i = 0; i < count && fadeIn; i++)
                samples[i] *= (float)i / count;
            if (count > 0)
                queue.SubmitBuffer(SoundClip.ToPcm(samples.AsSpan(0, count), pcm), 0, 2 * count);
            else
                stream = null;
        }
    }

    public void Dispose()
    {
        if (isLooping)
            clip.Interrupted = stream;
        channel.Stop();
        channel.Dispose();
    }

    int ReadPiece(NVorbis.VorbisReader reader)
    {
        try
        {
            int count = reader.ReadSamples(samples, 0, samples.Length);
            if (count > 0 || !isLooping)
                return count;
            stream = clip.OpenReader();
            return stream?.ReadSamples(samples, 0, samples.Length) ?? 0;
        }
        catch (Exception exception)
        {
            clip.GiveUp(exception);
            return 0;
        }
    }
}
