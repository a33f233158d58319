namespace Tumbrix.Engine.Hosting;

/// <summary>The machine of tests and tools: the same everywhere, and nothing leaves the process.</summary>
public sealed class HeadlessMachine : IMachine
{
    public string Language { get; set; } = "en";
    public bool IsOnline { get; set; } = true;
    public string Clipboard { get; set; } = "";
    public List<Uri> Opened { get; } = [];

    public void Open(Uri address) => Opened.Add(address);
}
