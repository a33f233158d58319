namespace Tumbrix.Player;

/// <summary>The words after a command. Each selects what has it in its name; without any, everything is selected.</summary>
sealed class Words(string[] words)
{
    public bool AskFor(string name) => words is [] || words.Any(word => Holds(name, word));

    /// <summary>Reports every word that is in no name: with such a slip nothing would be measured, and all would seem to hold.</summary>
    public bool AllMatch(IEnumerable<string> names)
    {
        string[] slips = [.. words.Where(word => !names.Any(name => Holds(name, word)))];
        foreach (string slip in slips)
            Console.Error.WriteLine($"Nothing is called \"{slip}\".");
        return slips is [];
    }

    static bool Holds(string name, string word) => name.Contains(word, StringComparison.OrdinalIgnoreCase);
}
