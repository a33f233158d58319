namespace Tumbrix.Engine.Hosting;

/// <summary>What the program asks of the computer around it.</summary>
public interface IMachine
{
    /// <summary>In its network, which seldom has two of a name.</summary>
    string Name { get; }

    /// <summary>No other computer has it. Empty where the system doesn't tell.</summary>
    string Id { get; }

    /// <summary>The user's language as a tag: "en", "pt-BR", "zh-Hant-TW".</summary>
    string Language { get; }
    bool IsOnline { get; }
    string Clipboard { get; set; }

    /// <summary>Ends with false when nothing has opened it.</summary>
    Task<bool> Open(Uri address);

    /// <summary>Shows a notice among those of other programs. It may come to nothing, and nobody is told.</summary>
    void Notify(string title, string text);
}
