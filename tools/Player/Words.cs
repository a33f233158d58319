namespace Tumbrix.Player;

/// <summary>The words after a command. Each word selects the names that contain it. Without words, everything is selected.</summary>
sealed class Words(string[] words)
{
    public bool AskFor(string name) => words is [] || words.Any(word => Holds(name, word));

    /// <summary>Returns whether every word is part of a name, and reports the words that are not.</summary>
    public bool AllMatch(IEnumerable<string> names)
    {
        string[] slips = [.. words.Where(word => !names.Any(name => Holds(name, word)))];
        foreach (string slip in slips)
            Console.Error.WriteLine($"Nothing is called \"{slip}\".");
        return slips is [];
    }

    static bool Holds(string name, string word) => name.Contains(word, StringComparison.OrdinalIgnoreCase);
}
