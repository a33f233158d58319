/*
 * Turns the words of the command line into an immutable record. Parse takes the first word as the
 * subject, and With consumes the rest recursively, one switch or view name per call, each time on
 * a changed copy. A word that no case accepts makes the whole result null, so a caller never gets
 * half-read options.
 */
using System.Globalization;

namespace Tumbrix.Director;

/// <summary>The command line.</summary>
sealed record Options(string Subject)
{
    public const string Usage = """
        Director SCRIPT [--out DIR] [--seed N] [--save FOLDER] [--at level:46] [--language DE]
        Director gallery [VIEW or FEATURE ...] [--out DIR] [--at level:46] [--language DE or all] [--share 0/3]
        Director config CLASS
        Director haptics
        """;

    /// <summary>
    /// Empty means no filter: the gallery then considers all views.
    /// </summary>
    public string[] Views { get; init; } = [];
    public string Out { get; init; } = "artifacts/pictures";
    public int Seed { get; init; }
    public string? SaveFolder { get; init; }
    public int? Level { get; init; }
    public string? Language { get; init; }

    /// <summary>Draws the gallery in every language, and takes pictures only of the views that have a faulty text.</summary>
    public bool IsInEveryLanguage { get; init; }

    /// <summary>How many processes draw the gallery side by side. This process is number <see cref="Share"/>, counted from 0.</summary>
    public int Shares { get; init; } = 1;
    /// <summary>
    /// With accepts only 0 &lt;= Share &lt; Shares, which also keeps Shares above 0 for the
    /// gallery's modulo.
    /// </summary>
    public int Share { get; init; }

    public static Options? Parse(string[] args) =>
        args is [var subject, .. var rest] && !IsSwitch(subject) ? new Options(subject).With(rest) : null;

    /// <summary>
    /// The order of the cases matters: "all" is tried before the language codes, and view names
    /// come last. A repeated switch replaces the earlier value, while view names add up. The word
    /// 1/3 gives Share 1 and Shares 3, but 3/3 fits no case and yields null.
    /// </summary>
    Options? With(string[] args) =>
        args switch
        {
            [] => this,
            ["--out", var folder, .. var rest] => (this with { Out = folder }).With(rest),
            ["--save", var folder, .. var rest] => (this with { SaveFolder = folder }).With(rest),
            ["--seed", var seed, .. var rest] when Number(seed) is { } number => (this with { Seed = number }).With(rest),
            ["--at", var place, .. var rest] when place.Split(':') is ["level", var level] && Number(level) is { } number => (
                this with
                {
                    Level = number,
                }
            ).With(rest),
            ["--share", var part, .. var rest]
                when part.Split('/').Select(Number).ToArray() is [>= 0 and int share, int shares] && share < shares => (
                this with
                {
                    Share = share,
                    Shares = shares,
                }
            ).With(rest),
            ["--language", "all", .. var rest] when Subject == "gallery" => (this with { IsInEveryLanguage = true }).With(rest),
            ["--language", var code, .. var rest] when Languages.All.Any(known => known.Code == code) => (
                this with
                {
                    Language = code,
                }
            ).With(rest),
            [var view, .. var rest] when Subject == "gallery" && !IsSwitch(view) => (this with { Views = [.. Views, view] }).With(rest),
            _ => null,
        };

    static bool IsSwitch(string word) => word.StartsWith('-');

    /// <summary>
    /// Null covers both a word that is no integer and one beyond the range of int, so the guards in
    /// With fail for either.
    /// </summary>
    static int? Number(string word) => int.TryParse(word, CultureInfo.InvariantCulture, out int number) ? number : null;
}
