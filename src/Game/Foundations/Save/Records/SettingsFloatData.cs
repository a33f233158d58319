namespace Tumbrix.Foundations.Save.Records;

/// <summary>The volumes of sounds and music.</summary>
[Within(0, 1)]
public sealed class SettingsFloatData : DataDictionary<SettingsType, float>, ISavedRecord
{
    public SettingsFloatData()
    {
        Set(SettingsType.Sound, 1);
        Set(SettingsType.Music, 1);
    }
}
