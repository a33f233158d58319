namespace Tumbrix.Engine.Hosting;

/// <summary>A simulated computer for tests and tools. It behaves the same everywhere, and nothing leaves the process.</summary>
public sealed class HeadlessMachine : IMachine
{
    public string Name { get; set; } = "";
    public string Id { get; set; } = "";
    public string Language { get; set; } = "en";
    public bool IsOnline { get; set; } = true;
    public bool HasBrowser { get; set; } = true;
    public string Clipboard { get; set; } = "";
    public List<Uri> Opened { get; } = [];
    public List<string> Notices { get; } = [];

    public Task<bool> Open(Uri address)
    {
        Opened.Add(address);
        return Task.FromResult(HasBrowser);
    }

    public void Notify(string title, string text) => Notices.Add($"{title}: {text}");
}
