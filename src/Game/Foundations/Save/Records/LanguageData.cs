namespace Tumbrix.Foundations.Save.Records;

/// <summary>The language of the texts.</summary>
public sealed class LanguageData : ISavedRecord
{
    public string Language = Localization.Language;

    /// <summary>The device's language has been taken over once. From then on the player decides.</summary>
    public bool IsLanguageSetAutomatically;
}
