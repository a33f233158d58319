using System.Collections.Concurrent;
using IoPath = System.IO.Path;

namespace Tumbrix.Engine.Audio;

/// <summary>
/// Plays <c>content/Sounds/&lt;clip&gt;.ogg</c>; long clips are streamed. Nothing is heard before <see cref="OpenCard"/>.
/// </summary>
public static class Sound
{
    static ConcurrentDictionary<string, SoundClip> clips = [];
    static readonly List<Voice> voices = [];

    internal static bool HasCard { get; private set; }

    /// <summary>The voices that are playing or paused, oldest first.</summary>
    public static IEnumerable<Voice> Voices => voices.Where(voice => voice.IsPlaying);

    /// <summary>Opens the sound card. If that fails, a warning is logged and the game goes on in silence.</summary>
    public static void OpenCard()
    {
        try
        {
            SoundChannel.Open();
            HasCard = true;
            App.Paused += _ => voices.ForEach(voice => voice.Refresh());
        }
        catch (Exception exception)
        {
            var cause = exception.GetBaseException();
            Log.Warning(
                cause is Microsoft.Xna.Framework.Audio.NoAudioHardwareException
                    ? "There is no sound: no sound card was found."
                    : $"There is no sound: {cause.Message}"
            );
        }
    }

    /// <summary>
    /// Reads every clip and decodes those that are not streamed, so that none delays the frame in which it is first heard. Meant for a
    /// background thread.
    /// </summary>
    public static void PrepareAll()
    {
        var prepared = clips;
        foreach (string name in Content.Files("Sounds", "*.ogg").Select(file => IoPath.GetFileNameWithoutExtension(file)))
            if (!prepared.ContainsKey(name) && SoundClip.TryPrepare(name) is { } clip)
                prepared.TryAdd(name, clip);
    }

    public static bool Has(string clip) => Content.Exists($"Sounds/{clip}.ogg");

    /// <summary>Returns the length of a clip in seconds, at pitch 1.</summary>
    public static float LengthOf(string clip) => Find(clip).Length;

    /// <summary>
    /// Plays a clip. A missing or damaged clip is logged once, and a short beep is played in its place. A streamed loop goes on where it
    /// was last stopped.
    /// </summary>
    public static Voice Play(string clip, float volume = 1, float pitch = 1, bool loop = false)
    {
        var found = Find(clip);
        var channel = HasCard ? new SoundChannel(found, loop) : null;
        var voice = new Voice(clip, found.Length, loop, channel) { Volume = volume, Pitch = pitch };
        channel?.Start();
        voices.Add(voice);
        return voice;
    }

    internal static void Step()
    {
        if (HasCard)
            SoundChannel.Collect();
        foreach (var voice in voices)
            voice.Step();
        voices.RemoveAll(static voice => !voice.IsPlaying);
    }

    internal static void Reset()
    {
        foreach (var voice in voices)
            voice.Stop();
        voices.Clear();
        clips = [];
        SoundChannel.Forget();
        HasCard = false;
    }

    static SoundClip Find(string name) => clips.GetOrAdd(name, static name => new SoundClip(name));
}
