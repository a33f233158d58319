using System.Globalization;

namespace Tumbrix.Director;

/// <summary>The command line.</summary>
sealed record Options(string Subject)
{
    public const string Usage = """
        Director SCRIPT [--out DIR] [--seed N] [--save FOLDER] [--at level:46] [--language DE]
        Director gallery [VIEW ...] [--out DIR] [--at level:46] [--language DE]
        """;

    public string[] Views { get; init; } = [];
    public string Out { get; init; } = "artifacts/pictures";
    public int Seed { get; init; }
    public string? SaveFolder { get; init; }
    public int? Level { get; init; }
    public string? Language { get; init; }

    public static Options? Parse(string[] args) =>
        args is [var subject, .. var rest] && !IsSwitch(subject) ? new Options(subject).With(rest) : null;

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

    static int? Number(string word) => int.TryParse(word, CultureInfo.InvariantCulture, out int number) ? number : null;
}
