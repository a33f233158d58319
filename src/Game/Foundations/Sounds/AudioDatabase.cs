namespace Tumbrix.Foundations.Sounds;

/// <summary>How one clip is played.</summary>
sealed class AudioData
{
    [Names(AssetKind.Clip)]
    public string Clip = "";
    public float Volume = 1;

    /// <summary>Real seconds that must pass between two starts.</summary>
    public float TimeBetween;

    /// <summary>The most copies that play at once; 0 for any number.</summary>
    public int MaxCount = 10;

    /// <summary>The pitch varies at random by up to this share, so that quick repeats of a clip don't sound alike.</summary>
    public float PitchSpread;
}

/// <summary>The settings of the clips, from <c>content/Data/AudioDatabase.json</c>.</summary>
sealed class AudioDatabase
{
    public List<AudioData> AudioList = [];

    Dictionary<string, AudioData> ByClip => field ??= Index();

    /// <summary>Returns null for an unknown clip. If the data file can't be read, returns default settings for every clip.</summary>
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
