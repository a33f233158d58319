namespace Tumbrix.Foundations.Save.Records;

public sealed class LanguageData : ISavedRecord
{
    public string Language = Localization.Language;

    /// <summary>Whether the device's language has been adopted. That happens only once.</summary>
    public bool IsLanguageSetAutomatically;
}
