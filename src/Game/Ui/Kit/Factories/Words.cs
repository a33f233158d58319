namespace Tumbrix.Ui.Kit.Factories;

/// <summary>
/// Labels in the standard sizes. Each takes the key of a text and the values of its placeholders. A string that is no key is used as
/// the text itself.
/// </summary>
public static class Words
{
    /// <summary>The largest text, for the few words that matter most on a screen.</summary>
    public static Label Shout(string key = "", params object?[] values) => Written(key, values).InPoints(140).Gold();

    public static Label Title(string key = "", params object?[] values) => Written(key, values).InPoints(96);

    public static Label Heading(string key = "", params object?[] values) => Written(key, values).InPoints(64);

    /// <summary>For names and numbers, in the size of a button's caption.</summary>
    public static Label Strong(string key = "", params object?[] values) => Written(key, values).InPoints(48);

    /// <summary>Body text, which wraps.</summary>
    public static Label Text(string key = "", params object?[] values) => Written(key, values).InPoints(40, isParagraph: true);

    /// <summary>A small text in a quiet colour, which wraps.</summary>
    public static Label Note(string key = "", params object?[] values) =>
        Written(key, values).InPoints(32, isParagraph: true).Also(it => it.IsQuiet = true);

    /// <summary>A short line for bars, badges and tags.</summary>
    public static Label Small(string key = "", params object?[] values) => Written(key, values).InPoints(32);

    static Label Written(string key, object?[] values) => Workbench.New<Label>(Localization.Has(key) ? key : "Label").Say(key, values);
}
