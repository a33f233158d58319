namespace Tumbrix.Player;

/// <summary>The words after a command, which choose by a part of a name. Without any, everything is asked for.</summary>
sealed class Words(string[] words)
{
    public bool AskFor(string name) => words is [] || words.Any(word => Holds(name, word));

    /// <summary>A word that is in no name is a slip, and the measure would seem to hold. Says so.</summary>
    public bool AllMatch(IEnumerable<string> names)
    {
        string[] slips = [.. words.Where(word => !names.Any(name => Holds(name, word)))];
        foreach (string slip in slips)
            Console.Error.WriteLine($"Nothing is called \"{slip}\".");
        return slips is [];
    }

    static bool Holds(string name, string word) => name.Contains(word, StringComparison.OrdinalIgnoreCase);
}
