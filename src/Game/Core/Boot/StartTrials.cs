using Tumbrix.Gameplay.Fx.Designs;

namespace Tumbrix.Core.Boot;

/// <summary>Runs parts of the start early on other threads, so that the game starts faster.</summary>
public static class StartTrials
{
    public static void Begin()
    {
        Ahead.Run(ReadTuning);
        Ahead.Run(ReadContent);
        Ahead.Run(WriteRecords);
    }

    static void ReadTuning()
    {
        var classes = typeof(GameEntry).Assembly.GetTypes().ToLookup(type => type.Name);
        foreach (var file in Content.Files("Configs").Concat(Content.Files("Data")))
            if (classes[System.IO.Path.GetFileNameWithoutExtension(file)].FirstOrDefault() is { } type)
                ContentData.Parse(Content.ReadText(file)!, type, file);
    }

    static void ReadContent()
    {
        _ = Sprite.Names;
        _ = FxDesigns.All;
        TextFiles.Read(Localization.English);
        _ = LocalizationKeys.QUEST_DESCRIPTIONS;
        // Reading any clip compiles the decoder.
        Sound.LengthOf("TXTrack1");
    }

    static void WriteRecords()
    {
        // The first checksum loads the system's cryptography library.
        System.Security.Cryptography.SHA256.HashData([]);
        foreach (var record in GameClasses.Of<ISavedRecord>())
            SaveJson.Read(SaveJson.Write(Activator.CreateInstance(record)!), record);
    }
}
