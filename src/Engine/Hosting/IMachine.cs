namespace Tumbrix.Engine.Hosting;

/// <summary>What the program needs from the computer on which it runs.</summary>
public interface IMachine
{
    /// <summary>The computer's name in its network. Other computers can have the same name.</summary>
    string Name { get; }

    /// <summary>An identifier that no other computer has. Empty if it can't be read.</summary>
    string Id { get; }

    /// <summary>The user's language as a tag, such as "en", "pt-BR" or "zh-Hant-TW".</summary>
    string Language { get; }
    bool IsOnline { get; }
    string Clipboard { get; set; }

    /// <summary>The result is false when nothing has opened the address.</summary>
    Task<bool> Open(Uri address);

    /// <summary>Shows a desktop notification. This may fail without the caller being told.</summary>
    void Notify(string title, string text);
}
