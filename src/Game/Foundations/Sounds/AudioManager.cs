namespace Tumbrix.Foundations.Sounds;

/// <summary>
/// Plays sounds and one music track by clip name. A clip that is asked for too often is not started each time. Sounds and music are muted
/// until they are turned on.
/// </summary>
public sealed class AudioManager : IInitializable, IDisposable
{
    public const int NoSound = -1;

    readonly List<Playing> sounds = [];
    readonly Dictionary<string, double> lastPlayTimes = [];
    AudioDatabase? audioDatabase;
    Voice? music;
    string? lastPlayedMusicClipName;
    bool soundMuted = true;
    bool musicMuted = true;
    float soundVolume = 1;
    float musicVolume = 1;

    public void Init() => audioDatabase = ContentData.Load<AudioDatabase>();

    public void Dispose()
    {
        StopAllSounds();
        StopMusic();
    }

    /// <summary>Returns the id by which to pause or stop the sound, or <see cref="NoSound"/> if the sound was not started.</summary>
    public int PlaySound(string audioClipName, float pitch = 1, bool looped = false)
    {
        if (soundMuted || audioDatabase?.GetAudioData(audioClipName) is not { } row || !HasRoomFor(row))
            return NoSound;
        float spread = Rng.Look.Range(1 - row.PitchSpread, 1 + row.PitchSpread);
        var voice = Sound.Play(row.Clip, row.Volume * soundVolume, pitch * spread, looped);
        var sound = new Playing(IdGenerator.GetNewId(), voice, Time.RealNow + Sound.LengthOf(row.Clip));
        sounds.Add(sound);
        lastPlayTimes[row.Clip] = Time.RealNow;
        return sound.Id;
    }

    public void PauseSound(int soundId) => VoiceOf(soundId)?.IsPaused = true;

    public void ResumeSound(int soundId) => VoiceOf(soundId)?.IsPaused = false;

    public void StopSound(int soundId)
    {
        VoiceOf(soundId)?.Stop();
        sounds.RemoveAll(sound => sound.Id == soundId);
    }

    /// <summary>Stops the oldest copy of a clip.</summary>
    public void StopSound(string audioClipName) =>
        StopSound(sounds.Find(sound => sound.Voice.Clip == audioClipName && sound.Voice.IsPlaying).Id);

    internal void StopAllSounds()
    {
        foreach (var sound in sounds)
            sound.Voice.Stop();
        sounds.Clear();
        lastPlayTimes.Clear();
    }

    /// <summary>When the clip last started, in real seconds since the game's start; 0 if that isn't known.</summary>
    public double GetLastPlayTime(string audioClipName) => lastPlayTimes.GetValueOrDefault(audioClipName);

    public bool IsSoundEnabled() => !soundMuted;

    public void TurnOnSounds() => soundMuted = false;

    internal void TurnOffSounds()
    {
        soundMuted = true;
        StopAllSounds();
    }

    /// <summary>Sets the volume of the sounds that start from now on.</summary>
    public void SetSoundVolume(float value) => soundVolume = value;

    /// <summary>Replaces the track that is playing. A track that was stopped before goes on from where it stopped.</summary>
    public void PlayMusic(string audioClipName, float pitch = 1)
    {
        if (musicMuted || audioDatabase?.GetAudioData(audioClipName) is not { } row)
            return;
        StopMusic();
        music = Sound.Play(row.Clip, row.Volume * musicVolume, pitch, loop: true);
        lastPlayedMusicClipName = audioClipName;
    }

    public void StopMusic()
    {
        music?.Stop();
        music = null;
    }

    public bool IsMusicEnabled() => !musicMuted;

    public void TurnOnMusic(bool playLastMusic = false)
    {
        if (!musicMuted)
            return;
        musicMuted = false;
        if (playLastMusic && lastPlayedMusicClipName is not null)
            PlayMusic(lastPlayedMusicClipName);
    }

    public void TurnOffMusic()
    {
        musicMuted = true;
        StopMusic();
    }

    /// <summary>Sets the volume of the music, also of the track that is playing.</summary>
    public void SetMusicVolume(float value)
    {
        musicVolume = value;
        music?.Volume = value;
    }

    public void SetMusicPitch(float value) => music?.Pitch = value;

    bool HasRoomFor(AudioData row)
    {
        if (lastPlayTimes.TryGetValue(row.Clip, out double last) && Time.RealNow - last <= row.TimeBetween)
            return false;
        sounds.RemoveAll(static sound => !sound.Voice.IsPlaying && Time.RealNow >= sound.HeldUntil);
        return row.MaxCount <= 0 || CountOf(row.Clip) < row.MaxCount;
    }

    // Runs many times a second during a fight, so it must not allocate a closure.
    int CountOf(string clip)
    {
        int count = 0;
        foreach (var sound in sounds)
            count += sound.Voice.Clip == clip ? 1 : 0;
        return count;
    }

    Voice? VoiceOf(int soundId) => sounds.Find(sound => sound.Id == soundId).Voice;

    /// <summary>
    /// A started sound. Unless it is stopped, it counts towards <c>MaxCount</c> at least until <see cref="HeldUntil"/>, even if a high
    /// pitch ends it sooner.
    /// </summary>
    readonly record struct Playing(int Id, Voice Voice, double HeldUntil);
}
