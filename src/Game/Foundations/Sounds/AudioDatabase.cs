namespace Tumbrix.Foundations.Sounds;

/// <summary>How one clip is played.</summary>
sealed class AudioData
{
    [Names(AssetKind.Clip)]
    public string Clip = "";
    public float Volume = 1;

    /// <summary>Real seconds that must pass between two starts.</summary>
    public float TimeBetween;

    /// <summary>The most copies at once; 0 for any number.</summary>
    public int MaxCount = 10;

    /// <summary>The share by which each start's pitch may vary, so that a clip heard many times a second doesn't rattle.</summary>
    public float PitchSpread;
}

/// <summary>Every clip with its rules, from <c>content/Data/AudioDatabase.json</c>.</summary>
sealed class AudioDatabase
{
    public List<AudioData> AudioList = [];

    Dictionary<string, AudioData> ByClip => field ??= Index();

    /// <summary>Null for an unknown clip. Where the file could not be read, every clip plays by the default rules.</summary>
    public AudioData? GetAudioData(string audioClipName)
    {
        if (ByClip.TryGetValue(audioClipName, out var row))
            return row;
        if (ContentData.IsFaulty($"Data/{nameof(AudioDatabase)}"))
            return ByClip[audioClipName] = new() { Clip = audioClipName };
        Log.ErrorOnce($"AudioClip not found in database: {audioClipName}");
        return null;
    }

    Dictionary<string, AudioData> Index()
    {
        Dictionary<string, AudioData> byClip = [];
        foreach (var row in AudioList)
        {
            if (!byClip.TryAdd(row.Clip, row))
                Log.Error($"The audio database lists {row.Clip} twice.");
        }
        return byClip;
    }
}
